/*
 * Gives 4 extra damage, and 2 more for each monster found wounded for the first time.
 */
namespace Gorvath;

/// <summary>The more monsters bleed, the harder he strikes.</summary>
public sealed class HeroAtkSkill : HeroStatSkill
{
    private const int First = 4, ForEach = 2;

    private readonly HashSet<Monster> monsterList = [];

    public HeroAtkSkill() => worksAtOnce = true;

    public override bool DoWork()
    {
        if (!base.DoWork()) return false;
        // Add is reached only for wounded monsters and is false for those already counted: three
        // wounded, one of them known, give 4.
        AddDmg(0, ForEach * GameData.GetAvailableMonsterList().Count(monster => monster.HpRate < 1 && monsterList.Add(monster)));
        return true;
    }

    public override void EndWork()
    {
        base.EndWork();
        monsterList.Clear();
    }

    protected override void Apply() => AddDmg(0, First);
}
