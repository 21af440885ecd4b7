/*
 * Passes each fitting monster in sight to the strip that LoseAffixSkill also uses.
 */
namespace Gorvath;

/// <summary>Takes all powers from all monsters in sight.</summary>
public sealed class LoseAllAffixSkill : SightPropSkill
{
    public LoseAllAffixSkill() => bossRefusal = "";

    protected override bool Suits(Monster monster) => base.Suits(monster) && !monster.IsInAllAffixLoseStatus();

    /// <summary>
    /// Asks more than Suits: a monster without affixes or skills is still stripped, but does not
    /// make the use worthwhile.
    /// </summary>
    protected override bool Feels(Monster monster) => Suits(monster) && monster.affixList.Count + monster.skillList.Count > 0;

    protected override void Work(Monster monster) => LoseAffixSkill.Strip(monster);
}
