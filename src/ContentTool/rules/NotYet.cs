namespace Gorvath.ContentTool.Rules;

/// <summary>What no player meets yet, and why that is no fault. The build tells when a line is no longer needed.</summary>
internal static class NotYet
{
    private static readonly string[] SilentMoments =
    [
        nameof(AudioManager.PlayPhysicalAttackMonsterDie), nameof(AudioManager.PlayMagicAttackMonsterDie), nameof(AudioManager.PlaySkillBleed), nameof(AudioManager.PlaySkillStun),
        nameof(AudioManager.PlayLv40Begin), nameof(AudioManager.PlayArenaIn), nameof(AudioManager.PlayKillGodSound1), nameof(AudioManager.PlayKillGodSound2), nameof(AudioManager.PlayKillGodSound3),
        nameof(AudioManager.PlaySheepSound), nameof(AudioManager.PlayTemplePalaceSound), nameof(AudioManager.PlayBattleBg), nameof(AudioManager.PlayBattleBg3), nameof(AudioManager.PlayMenuBg),
        nameof(AudioManager.PlayArenaBg), nameof(AudioManager.PlaySlotClick), nameof(AudioManager.PlaySucceedGeniusAdd), nameof(AudioManager.PlayConfirmSound), nameof(AudioManager.PlayCancelSound),
        nameof(AudioManager.PlayFuranceFailed), nameof(AudioManager.PlayTurnOverRight), nameof(AudioManager.PlayAvatarClick), nameof(AudioManager.PlayAvatarClickSuprise),
        nameof(AudioManager.PlayUnLockShop),
    ];

    public static readonly Dictionary<string, string> Reasons = new(SilentMoments.Select(static name => KeyValuePair.Create(name, "the sound is ready, and its moment is still silent")))
    {
        [nameof(NpcType.eEquipFurnaceNpc)] = "the blacksmith has no furnace yet and stays at home",
        [nameof(AuxiliaryType.eTotem)] = "it works, and no plan of a floor has a place for it",
    };
}
