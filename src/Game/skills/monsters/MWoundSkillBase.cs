namespace Gorvath;

/// <summary>A wound that costs the hero a share of the monster's blow each round. The latest blow counts.</summary>
public abstract class MWoundSkillBase : MonsterSkillImpBase
{
    public int dmgBase;

    protected MWoundSkillBase() => isTargetActive = true;

    public override bool DoWork()
    {
        if (!base.DoWork()) return false;
        if (isUsed)
        {
            if (owner is MonsterBase monster) GameData.SetHeroDieByMonster(monster.AvatarName, monster);
            Hit(Rates.ShareUp(dmgBase, attr.val));
            return true;
        }
        dmgBase = owner?.GetFinalDmg(EquipSlot.eUnknow) ?? 0;
        if (!isOverlap) Show(1);
        return isUsed = true;
    }

    /// <summary>Bleeding and burning share an icon.</summary>
    public override void EndWork()
    {
        if (IsLast<MWoundSkillBase>(static _ => true)) Show(0);
    }

    protected abstract void Hit(int damage);

    private static void Show(int count) => BuffManagerBase.GetInstance().setDeBuff(ActorDebuffState.eBleed, count);
}
