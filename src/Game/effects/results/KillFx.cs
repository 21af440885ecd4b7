using Gorvath.Engine;

namespace Gorvath;

/// <summary>Ends with the target's death, whatever life and armor it has.</summary>
public sealed class KillFx : SpriteAniWorkBase
{
    /// <summary>The mana of the dead monster flies to the hero.</summary>
    public bool givesMana;

    /// <summary>The dead monster leaves a key and nothing else.</summary>
    public bool leavesKey;

    protected override void ApplyResult()
    {
        if (Target.OrNone() is not MonsterBase monster) return;
        if (leavesKey) (monster.isHasKey, monster.needDiedFx) = (true, false);
        if (monster.Kill() && givesMana) MonsterBase.GiveMana(monster, monster.Owner);
    }
}
