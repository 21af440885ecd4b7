using System.Diagnostics.CodeAnalysis;
using Gorvath.Engine;

namespace Gorvath;

/// <summary>The monster of the tutorial that leaves enough souls to try a prop.</summary>
[method: SetsRequiredMembers]
public sealed class TutorialMonster(Monster panel) : Monster(panel)
{
    public const string Template = "monster_tutorial";

    private const int NameGiver = 16, Souls = 25;

    /// <summary>It dies, and its souls fly into the bottle, before the next text darkens the board.</summary>
    private const float SecondsToSee = 1.2f;

    public bool addTutorialIndexWhenClose, setMagicTag;

    public static SceneObject Build() => MonsterTemplate.Build(MonsterSizeType.eNormal, static panel => new TutorialMonster(panel));

    /// <summary>A blow that misses explains nothing yet.</summary>
    public override void DoDiedWork()
    {
        base.DoDiedWork();
        TutorialTip.GetInstance()?.Run(GoOn());
    }

    public override int GetSoulCount() => Souls;

    protected override void OnStarted()
    {
        if (setMagicTag) isHasMagicTag = true;
        base.OnStarted();
        actorName = MonsterAttrClone.GetMonsterById(NameGiver, true).actorName;
        if (!MonsterDatabase.CheckInMonsterBook(id)) MonsterDatabase.AddToMonsterBook(id); // no floor introduces it again
    }

    private IEnumerator<Wait> GoOn()
    {
        yield return Wait.Seconds(SecondsToSee);
        TutorialTip.GoOnAfter(ref addTutorialIndexWhenClose);
    }
}
