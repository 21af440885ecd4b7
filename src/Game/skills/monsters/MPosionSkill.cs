namespace Gorvath;

/// <summary>Poison in the hero: each dose makes it worse. Monsters and venom traps share it.</summary>
public sealed class MPosionSkill : MonsterSkillImpBase
{
    private const int VenomTrap = 4;

    /// <summary>What a blessing takes off each hit.</summary>
    public static int debuffVal;

    /// <summary>Of one dose, by the last who gave one.</summary>
    public int dmgBase;
    private string trapSprite = "";

    static MPosionSkill() => GameData.onResetAllData += static () => debuffVal = 0;

    public MPosionSkill() => isTargetActive = isClearByLevel = true;

    /// <summary>The cure: it ends with the next round, without a hit.</summary>
    public static void ForceUninit()
    {
        if (!skillMap.TryGetValue(MonsterActiveSkillType.ePoison, out var poison)) return;
        poison.ResetRound();
        Show(0);
    }

    /// <summary>The picture of the trap that gave it, for the story of the hero's death.</summary>
    public void SetSprite(string sprite) => trapSprite = sprite;

    public override bool DoWork()
    {
        if (!base.DoWork() || IsRefused()) return false;
        if (owner is MonsterBase monster) GameData.SetHeroDieByMonster(monster.AvatarName, monster);
        else GameData.SetHeroDieByTrap(trapSprite, VenomTrap, HeroDieType.eTrapVenom);
        if (isUsed)
        {
            target.BeMagicalAttacked(overlapCount * dmgBase - debuffVal, MagicType.ePoison, isBeatBack: false, needSound: true);
            return true;
        }
        dmgBase = owner?.GetFinalDmg(EquipSlot.eUnknow) ?? (int)attr.val;
        Show(overlapCount);
        isUsed = true;
        return true;
    }

    public override void EndWork() => ForceUninit();

    private bool IsRefused() =>
        target.IsHasBuffState(ActorBuffState.ePoisonImmune)
        || target.IsHasBuffState(ActorBuffState.eAllImmune)
        || target.IsHasBuffState(ActorBuffState.eDebuffAntiByProp);

    private static void Show(int count) => BuffManagerBase.GetInstance().setDeBuff(ActorDebuffState.ePoison, count);
}
