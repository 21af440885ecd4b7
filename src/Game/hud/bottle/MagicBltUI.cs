using System.Numerics;
using Gorvath.Engine;

namespace Gorvath;

/// <summary>
/// The bottle in which souls gather. They pay for props, and a click drinks them. What it holds belongs to the run and not to
/// the page; the component shows it.
/// </summary>
public sealed partial class MagicBltUI : Component
{
    public required Label mbLable;
    public required ProgressBar mgBar;
    public required SceneObject mgHilightObj;

    /// <summary>Seen while somebody keeps him from drinking.</summary>
    public required SceneObject chains;

    /// <summary>Who keeps it shut; empty when nobody does.</summary>
    private static string Cork => isEnable ? "" : string.Format(Localization.Get("at_bottle_corked"), MagicBottleLockAffix.Keeper?.actorName);

    /// <summary>What the souls are for. A small bottle never holds enough for the great draughts.</summary>
    private static string Uses
    {
        get
        {
            string draughts = string.Concat(lvList.Where(static souls => souls <= maxLv).Select(static souls =>
                "\n" + string.Format(Localization.Get("at_drink_some"), souls, GetHp(Draught(souls).Rate), GetMp(Draught(souls).Mana))));
            return $"{Localization.Get("cm_hud_souls_detail")}\n{Localization.Get("at_drink_all")}{draughts}";
        }
    }

    public void OnClick()
    {
        bool isNeeded = Hero.GetCurHero() is { } hero && !(hero.IsFullHp() && hero.IsFullMp());
        if (isEnable && magicVal >= lvList[0] && isNeeded)
        {
            if (!IsWasted() || CommonTooltip.Instance?.IsMeant(Owner, Warning()) == true) UseBottle();
            else UI.Refuse(Owner, isSilent: true);
            return;
        }
        UI.Refuse(Owner, isSilent: true);
        if (!isEnable) CommonTooltip.Instance?.ShowToast(Cork, 3, false);
        else if (!isNeeded) CommonTooltip.Instance?.ShowToast(Localization.Get("at_bottle_not_needed"), 3, false);
    }

    /// <summary>What the souls are for, and what a drink would give now.</summary>
    internal static string Tell()
    {
        string now = Cork;
        if (isEnable && Hero.GetCurHero() != null && magicVal >= lvList[0])
        {
            var (life, mana) = Gift().Now;
            now = string.Format(Localization.Get("at_drink_now"), magicVal, life, mana);
        }
        if (magicVal >= maxLv) now += (now == "" ? "" : "\n") + Localization.Get("at_bottle_full");
        return HoverTip.Compose(Localization.Get("cm_hud_souls"), Uses, now);
    }

    /// <summary>What so many souls give: a share of the life, some mana, and a point of life for each soul above the step.</summary>
    private static (float Rate, int Mana, int Extra) Draught(int souls) =>
        souls < lvList[1] ? (0.15f, 2, souls - lvList[0]) : souls < lvList[2] ? (0.5f, 4, souls - lvList[1]) : (1, 6, 0);

    /// <summary>What a drink can give, and what of it he lacks now.</summary>
    private static ((int Life, int Mana) Most, (int Life, int Mana) Now) Gift()
    {
        if (Hero.GetCurHero() is not { } hero) return default;
        var (rate, mana, rest) = Draught(magicVal);
        var most = (Life: Rates.ShareUp(hero.MaxHp, GetHp(rate)) + rest, Mana: GetMp(mana));
        return (most, (hero.CanHeal ? Math.Min(most.Life, hero.MaxHp - hero.Hp) : 0, hero.CanGainMana ? Math.Min(most.Mana, hero.MaxMp - hero.Mp) : 0));
    }

    /// <summary>Nearly all of it would be lost, or the life that he drinks it for.</summary>
    private static bool IsWasted()
    {
        var (most, now) = Gift();
        return now.Life * 4 < most.Life && (now.Mana * 2 <= most.Mana || Hero.GetCurHero() is { CanHeal: false } hero && !hero.IsFullHp());
    }

    private static string Warning()
    {
        var (life, mana) = Gift().Now;
        return string.Format(Localization.Get("at_bottle_wasted"), magicVal, life, mana);
    }

    /// <summary>Drinks it all: the more souls, the more it heals.</summary>
    public void UseBottle()
    {
        if (Hero.GetCurHero() is not { } hero || magicVal < lvList[0]) return;
        DataStatistics.data.soulBottleUseCounts++;
        var (rate, mana, rest) = Draught(magicVal);
        var (life, magic) = (hero.Hp, hero.Mp);
        hero.RestoreHp(rest);
        hero.UseMagicBottle(GetHp(rate), GetMp(mana));
        CommonTooltip.Instance?.ShowToast(string.Format(Localization.Get("at_use_magic_bottle"), hero.Hp - life, hero.Mp - magic), 3, false);
        if (mana == 2) AudioManager.GetInstance()?.PlayDrinkMagicBottle1();
        else if (mana == 4) AudioManager.GetInstance()?.PlayDrinkMagicBottle2();
        else AudioManager.GetInstance()?.PlayDrinkMagicBottle3();
        magicVal = magicLevel = 0;
        CheckPropCanUse();
    }

    protected override void OnStarted()
    {
        mgBar.Value = 0;
        if (!isInit) maxLv = lvList[^1] + maxLvExtra;
    }

    protected override void OnStep()
    {
        mbLable.Text = $"{magicVal}/{maxLv}";
        mgBar.Value = (float)magicVal / maxLv;
        Owner.Scale = new Vector2(1 + Beat());
        mgHilightObj.SetActive(mgBar.Value >= 1 && isEnable);
        chains.SetActive(!isEnable);
    }

    /// <summary>It beats with the red edges of the screen while a drink would save him.</summary>
    private static float Beat()
    {
        const float strength = 0.35f;
        if (!isEnable || magicVal < lvList[0] || CommonTooltip.GetInstance() is not { dangerousPanel: { IsShown: true } edges }) return 0;
        return strength * (edges.Need<Sprite>().Alpha - CommonTooltip.DangerAlpha);
    }
}
