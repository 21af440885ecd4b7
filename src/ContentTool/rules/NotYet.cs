namespace Gorvath.ContentTool.Rules;

/// <summary>What no player meets yet, and why that is no fault. The build tells when a line is no longer needed.</summary>
internal static class NotYet
{
    private static readonly string[] SilentMoments =
    [
        nameof(AudioManager.PlayMagicAttackMonsterDie), nameof(AudioManager.PlayKillGodSound1), nameof(AudioManager.PlayKillGodSound2),
        nameof(AudioManager.PlayKillGodSound3), nameof(AudioManager.PlayBattleBg), nameof(AudioManager.PlayBattleBg3), nameof(AudioManager.PlayMenuBg),
        nameof(AudioManager.PlayArenaBg), nameof(AudioManager.PlayTurnOverRight), nameof(AudioManager.PlayAvatarClickSuprise),
    ];

    public static readonly Dictionary<string, string> Reasons =
        new(SilentMoments.Select(static name => KeyValuePair.Create(name, "the sound is ready, and its moment is still silent")))
    {
        [nameof(NpcType.eEquipFurnaceNpc)] = "the blacksmith has no furnace yet and stays at home",
        [nameof(AuxiliaryType.eTotem)] = "it works, and no plan of a floor has a place for it",
    };
}
