namespace Gorvath;

/// <summary>Takes one of the player's stones; what it gives depends on the stone's grade.</summary>
public abstract class TempleAuxiliaryBase : AuxiliaryBase
{
    /// <summary>Stones offered in this run.</summary>
    public static int usedCounts;

    /// <summary>The grade that was offered.</summary>
    protected SceneStarType mainType;

    static TempleAuxiliaryBase() => GameData.onResetAllData += static () => usedCounts = 0;

    protected abstract (float Gold, float Silver, float Copper) Gifts { get; }

    /// <summary>The answer of the offering dialog, which has taken the stone.</summary>
    public void OnSelectMorvane(SceneStarType star, SceneStarSubType subType)
    {
        if (isUsed) return;
        mainType = star;
        Use();
        SteamWork.UnlockAchievement(AchType.eACH58);
        usedCounts++;
    }

    protected sealed override void Ask()
    {
        SteamWork.UnlockAchievement(AchType.eACH5);
        CommonTooltip.Instance?.ShowInstalMorvane(true, auxiliaryAttr?.name ?? "", auxiliaryAttr?.detail ?? "", this);
    }

    protected sealed override void Work(Hero hero)
    {
        float gift = mainType switch
        {
            SceneStarType.eGold => Gifts.Gold,
            SceneStarType.eSilver => Gifts.Silver,
            SceneStarType.eCopper => Gifts.Copper,
            _ => 0,
        };
        if (gift > 0) Bless(hero, gift);
    }

    protected abstract void Bless(Hero hero, float val);
}
