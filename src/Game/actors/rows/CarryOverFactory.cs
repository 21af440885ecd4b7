namespace Gorvath;

/// <summary>Perks that every run begins with: their sums in <see cref="GameData"/> follow what the player has bought.</summary>
public static class CarryOverFactory
{
    public static void InitCarryOver()
    {
        GameData.userCarryOverMap = UserCarryOverAttribute.GetUserCarryOverMap() ?? [];
        GameData.ClearCarryOver();
        foreach (var row in GameData.userCarryOverMap.Values) Add(row.type, row.effectVal);
    }

    /// <summary>The player has bought a level.</summary>
    public static void UpdateCarryOver(CarryOverType type, float effectVal)
    {
        if (type == CarryOverType.eHp) PlusHeroInit((int)effectVal, 0);
        else if (type == CarryOverType.eMp) PlusHeroInit(0, (int)effectVal);
        else
        {
            Add(type, effectVal);
            UpdateUserCarryOver(type, effectVal);
        }
    }

    /// <summary>What the player has bought of this perk in all.</summary>
    public static void UpdateUserCarryOver(CarryOverType type, float effectVal)
    {
        if (!(GameData.userCarryOverMap?.TryGetValue(type, out var row) ?? false)) return;
        row.effectVal += effectVal;
        row.UpdateData();
    }

    /// <summary>Every hero has more, for good; the present one at once.</summary>
    public static void PlusHeroInit(int hp, int mp)
    {
        foreach (var row in HeroAttrClonePlus.GetAllDataFromDb() ?? [])
        {
            row.hp += hp;
            row.magic += mp;
            row.UpdateDataByType();
        }
        if (GameData.isBanCarryover || Hero.GetCurHero() is not { } hero) return;
        hero.AttrMaxEnhance(new BaseAttribute { hp = GameData.GetLifeForHero(hp), magic = mp }, true);
        hero.RestoreAllHp();
        hero.RestoreAllMagic();
    }

    /// <summary>Sums of whole numbers lose the fraction of each part.</summary>
    private static void Add(CarryOverType type, float val)
    {
        switch (type)
        {
            case CarryOverType.eExp: GameData.extraExp += (int)val; break;
            case CarryOverType.ePrice: GameData.extraPriceOffRate += val; break;
            case CarryOverType.eSoulCost: GameData.extraSoulOff += (int)val; break;
            case CarryOverType.eLucky: GameData.extraLucky += (int)val; break;
            case CarryOverType.eCoin: GameData.extraCoin += (int)val; break;
            case CarryOverType.eBlood: GameData.extraHp += (int)val; break;
            case CarryOverType.eSoul: GameData.extraSoul += (int)val; break;
            case CarryOverType.eTrapImmue: GameData.extraTrapImmuneRate += val; break;
            case CarryOverType.eMorvane: GameData.extraDropRate += val; break;
            case CarryOverType.eMagic: GameData.extraMagic += (int)val; break;
        }
    }
}
