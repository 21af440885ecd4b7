namespace Gorvath;

/// <summary>Mana for each step that the soul bottle fills.</summary>
public sealed class MpRestoreByMbAffix : CombatAttackAffixBase
{
    private int curLvl;

    public override bool AutoWork()
    {
        if (!base.AutoWork()) return false;
        if (MagicBltUI.GetMbLevel() != curLvl + 1) return true;
        owner.RestoreMagic(Amount);
        curLvl++;
        return true;
    }
}
