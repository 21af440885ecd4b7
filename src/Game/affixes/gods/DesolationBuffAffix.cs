namespace Gorvath;

/// <summary>Props cost more souls and give mana, and every kill teaches more.</summary>
public sealed class DesolationBuffAffix : GodAffixBase
{
    private const int Souls = 5;
    private const float Lesson = 0.5f;

    protected override void Apply(int sign)
    {
        PropAttribute.extraSoulCost += sign * Souls;
        target.AttrMaxEnhance(new BaseAttribute { extAttr = { expRate = sign * Lesson } }, false);
        PropSkillBase.AddRestoreMpBase(sign);
    }
}
