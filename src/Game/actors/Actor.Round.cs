namespace Gorvath;

// Its part of the round, which README.md tells. Only this file sets it; everybody may ask.
public abstract partial class Actor
{
    /// <summary>It takes clicks: it neither strikes nor is about to strike back.</summary>
    public bool isRoundEnd { get; private set; } = true;

    /// <summary>Its own blow has been seen.</summary>
    public bool isAtkRoundEnd { get; private set; } = true;

    /// <summary>The blow against it is over.</summary>
    public bool isBeAtkRoundEnd { get; private set; } = true;

    /// <summary>Blows that are still on their way to it.</summary>
    public int attackActorCount { get; private set; }

    /// <summary>Nothing of a round holds it any longer.</summary>
    protected void Rest() => isRoundEnd = isAtkRoundEnd = isBeAtkRoundEnd = true;

    /// <param name="isShot">Only the missile is seen: it can be struck meanwhile.</param>
    protected void BeginBlow(bool isShot)
    {
        isAtkRoundEnd = false;
        if (!isShot) isRoundEnd = false;
    }

    protected void EndBlow() => isRoundEnd = isAtkRoundEnd = true;

    /// <summary>Whatever it was about to do, it won't.</summary>
    protected void GiveUp() => isRoundEnd = true;

    protected void BeginHit() => isBeAtkRoundEnd = false;

    protected void EndHit() => isBeAtkRoundEnd = true;

    /// <summary>It was hurt.</summary>
    /// <param name="isBeatBack">It stays busy until it has struck back.</param>
    protected virtual void EndWound(bool isBeatBack)
    {
        EndHit();
        isRoundEnd = !isBeatBack;
    }

    public void AwaitBlows(int count) => attackActorCount = count;

    public void AwaitBlow() => attackActorCount++;

    /// <summary>One has arrived, or never will.</summary>
    public void CountBlow() => attackActorCount = Math.Max(attackActorCount - 1, 0);
}
