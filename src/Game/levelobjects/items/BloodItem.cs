using Gorvath.Engine;

namespace Gorvath;

/// <summary>A vial that heals, and that makes who needs no healing stronger.</summary>
public sealed class BloodItem : GridBase
{
    private const float MoreRate = 0.05f;

    /// <summary>What a vial heals more for everybody, and the share that the hero's own skill adds.</summary>
    private static int extraBase;
    public static float restoreRate;

    public required Sprite sprite;

    static BloodItem() => GameData.onResetAllData += Reset;

    /// <summary>A point, and more for whoever has stamina.</summary>
    public static int restoreBase => 1 + extraBase + (Hero.GetCurHero() is { } hero ? hero.stamina2Hp * hero.finalAttr.stamina : 0);

    public static string GetBloodObjName(int row, int col) => CellNames.Of("blood_", row, col);

    /// <param name="isPlus">With the hero's bonus.</param>
    public static int GetVal(bool isPlus)
    {
        int more = CommonUtils.CheckRate(MoreRate) && !GameData.isBanCarryover ? GameData.extraHp : 0;
        return more + GetSureVal(isPlus);
    }

    public static void SetBaseVal(int val) => extraBase += val;

    public static void SetRateVal(float val) => restoreRate += val;

    public static void Reset() => (extraBase, restoreRate) = (0, 0);

    public override void OnLeftClick()
    {
        if (Hero.GetCurHero() is null) return;
        RemoveOccupancy();
        Owner.SetActive(false);
        var thief = GameData.FindHpRestoreLockMonster();
        SkillFxManager.HpFly(Owner.Position, thief?.Owner.Position ?? GameMacro.HeroHPBarPosition, thief is null);
        FreeCell();
    }

    public override void OnRightClick()
    {
        var (heals, grows) = (GameData.GetLifeForHero(GetSureVal(true)), GameData.GetLifeForHero(GetSureVal(false)));
        string detail = string.Format(Localization.Get("bt_blood_detail"), heals, grows);
        CommonTooltip.Instance?.ShowBattleItem(true, Localization.Get("bt_blood"), detail, sprite.SpriteName);
    }

    private static int GetSureVal(bool isPlus) => Rates.ShareUp(restoreBase, isPlus ? 1 + restoreRate : 1);

    protected override void OnStarted()
    {
        SkillFxManager.ShowBloodBottleFx(Owner.Position);
        OpenAround();
    }
}
