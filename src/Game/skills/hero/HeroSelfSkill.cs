namespace Gorvath;

/// <summary>
/// A skill that the hero casts on himself; it ends with the floor. <see cref="Apply"/> runs once a cast: in the round after it,
/// or at once with <see cref="worksAtOnce"/>.
/// </summary>
public abstract class HeroSelfSkill : SkillBase
{
    protected bool worksAtOnce;

    protected HeroSelfSkill() => isTargetSelf = isTargetActive = isClearByLevel = true;

    protected Hero Me => (Hero)target;

    /// <summary>What a blow of his would do now, luck included.</summary>
    protected int FinalDmg => target.GetFinalDmg(EquipSlot.eMainHand);

    protected static bool IsAnybodyThere => GameData.GetAvailableMonsterList().Count > 0;

    protected static bool IsAnybodyOpenToMagic => GameData.GetAvailableMonsterList().Exists(static one => one.Feels(AttackMode.eMagicAttack));

    /// <summary>Most of those that can be refused strike whoever is in sight.</summary>
    public override string Refusal => IsAnybodyThere ? base.Refusal : "ppc_no_available_monster";

    public override bool Init()
    {
        if (!base.Init()) return false;
        if (worksAtOnce && !isUsed) DoWork();
        return true;
    }

    public override bool DoWork()
    {
        if (!base.DoWork()) return false;
        if (isUsed) return true;
        isUsed = true;
        Apply();
        return true;
    }

    protected sealed override bool IsOfUseOn(Actor actor) => actor is not Hero hero || IsOfUse(hero);

    /// <summary>It would change something for him, for a monster or on the board.</summary>
    protected virtual bool IsOfUse(Hero hero) => true;

    protected virtual void Apply() { }

    /// <summary>The icon beside his portrait; 0 removes it.</summary>
    protected static void ShowIcon(ActorBuffState icon, int count) => BuffManagerBase.GetInstance().setBuff(icon, count);
}
