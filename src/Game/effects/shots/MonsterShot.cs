using Gorvath.Engine;

namespace Gorvath;

/// <summary>A monster's missile. It strikes when it arrives.</summary>
public abstract class MonsterShot : FxWorkBase, IMoveEnd
{
    public Monster? monster;

    /// <summary>The one shot at.</summary>
    public Actor? hero;

    /// <summary>Off for a shot that is only seen.</summary>
    public bool isRealAttack;

    public virtual void OnMoveToEnd()
    {
        if (!isRealAttack || hero.OrNone() is not { } struck) return;
        if (monster.OrNone() is { state: not ActorState.eDied, Owner.IsShown: true } shooter) // not on the board that he was carried out of
        {
            shooter.Attack(struck, false);
            return;
        }
        struck.CountBlow(); // nobody else counts a dead man's shot off
        struck.CheckRoundEnd();
    }
}
