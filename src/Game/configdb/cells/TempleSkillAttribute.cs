/*
 * Recasts a temple as a skill, carrying over only its id, name, detail and round.
 */
namespace Gorvath;

public sealed class TempleSkillAttribute : SkillBaseAttribute
{
    public TempleSkillAttribute() { }

    public TempleSkillAttribute(TempleAttribute temple)
    {
        id = temple.id;
        skillName = temple.name;
        skillDetail = temple.detail;
        round = temple.round;
    }
}
