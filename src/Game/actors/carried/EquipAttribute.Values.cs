using Gorvath.Engine;

namespace Gorvath;

// What it is worth, in gold and in a fight.
public sealed partial class EquipAttribute
{
    private const int ShopFactor = 5;

    // Points of a stat that make a point of damage.
    public static readonly int STR_2_PHY_CLOSE = 1, DEX_2_PHY_REMOTE = 1, INTL_2_MAG_REMOTE = 1;

    /// <summary>What the player gets for it. It stays what it was at the first question.</summary>
    public int GetPrice()
    {
        if (totalPrice > 0) return totalPrice;
        int sum = price + prefixList.Sum(static row => row.price) + suffixList.Sum(static row => row.price);
        return totalPrice = quality switch { EquipQuality.eMagic => (int)(sum * 1.5f), EquipQuality.eRare => sum * 3, _ => sum };
    }

    /// <summary>What a shop asks, before discounts.</summary>
    public int GetSalePrice() => GetPrice() * ShopFactor;

    /// <summary>One attack.</summary>
    public int GetATK() => AtkPlus(Chance.Rules.Range(minATK, maxATK + 1));

    public int GetMinATK() => AtkPlus(minATK);

    public int GetMaxATK() => AtkPlus(maxATK);

    public int GetDEF() => Chance.Rules.Range(minDEF, maxDEF + 1);

    public int AtkPlus(int atk)
    {
        if (Hero.GetCurHero() is not { } hero) return 0;
        return attackRange switch
        {
            AttackRange.eRemote => atk * (hero.Dex + 100) / 100,
            AttackRange.eClose => atk * (hero.Strength + 100) / 100,
            _ => 0,
        };
    }

    /// <summary>Damage that the hero's own stats add.</summary>
    public int GetAttrBonus() => Hero.GetCurHero() is { } hero ? GetAttrBonus(hero.Strength, hero.Dex, hero.Intelligence) : 0;

    /// <summary>The same for somebody who does not stand there yet.</summary>
    public int GetAttrBonus(int strength, int dex, int intelligence)
    {
        int points = attackMode switch
        {
            AttackMode.eMagicAttack => INTL_2_MAG_REMOTE * intelligence,
            AttackMode.ePhysicalAttack when attackRange == AttackRange.eRemote => DEX_2_PHY_REMOTE * dex,
            AttackMode.ePhysicalAttack when attackRange == AttackRange.eClose => STR_2_PHY_CLOSE * strength,
            _ => 0,
        };
        return Rates.ShareUp(points, GameData.equipBonusFactor);
    }

    public override BaseAttribute GenerateFinal(bool isCheckMin, bool isCheckMax)
    {
        minDEF = maxDEF = Rates.Up((maxDEF + extAttr.armor) * (extAttr.armorRate + 1));
        return base.GenerateFinal(isCheckMin, isCheckMax);
    }
}
