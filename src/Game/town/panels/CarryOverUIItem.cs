/*
 * Draws one perk of the carry-over panel and sells its next level. The panel builds the row, sets
 * panel, index and Attr, and then calls RefreshByAttr and, for open rows, UnLock from its
 * RefreshList. A purchase takes the gold, raises the perk and calls RefreshList in turn, since
 * less gold or a completed perk can change other rows too.
 */
using System.Numerics;
using Gorvath.Engine;

namespace Gorvath;

/// <summary>A perk: its levels, and the button that buys the next one.</summary>
public sealed class CarryOverUIItem : Component
{
    public const float Width = 204, Height = 62;

    private const int MostLevels = 6;
    /// <summary>
    /// Texts and level points start here, 10 inside the left edge: 10 - 204 / 2 = -92.
    /// </summary>
    private const float Left = 10 - Width / 2;

    public CommonTooltipCarrayOverPanel panel = null!;

    /// <summary>The place in the list.</summary>
    public int index;
    public required Label nameLabel, detailLabel, costLabel;
    public required UIButton upgradeBtn;
    public required Sprite[] upgradeLevels;
    public required Sprite bgSprite, lockSprite;

    /// <summary>Played when the row opens.</summary>
    public required ScaleTween scaleTween;
    public required AlphaTween alphaTween;

    private CarryOverAttribute? mAttr;
    private float mDelayUnLockTime;

    public CarryOverAttribute? Attr
    {
        get => mAttr;
        // Sets just the texts; price, points and button wait for RefreshByAttr.
        set
        {
            mAttr = value;
            if (value != null) (nameLabel.Text, detailLabel.Text) = (value.name, value.detail);
        }
    }

    /// <summary>Null when all levels are bought.</summary>
    private CarryOverGroupAttribute? Next => mAttr?.groupList?.ElementAtOrDefault(mAttr.curLevel);

    internal static SceneObject Build()
    {
        var row = new SceneObject("perk");
        var ground = row.Add(new Sprite("levelup_bar_01", Width, Height) { IsSliced = true });
        var detail = row.AddParagraph("", TextKind.Body, Left, 13, Width - 20);
        detail.Style = detail.Style with { Size = 8.5f, Fit = TextFit.Shrink, Height = 12 };
        var buy = row.AddButton("", Width / 2 - 33, -17, width: 52, height: 18);
        buy.Owner.AddSprite("mark_coin", -15, 0, 11, 11);
        buy.Owner.AddNewcomer(Newcomer.AskedFor);
        var shine = row.AddFrame("frame_row_on", 0, 0, Width, Height);
        var made = row.Add(new CarryOverUIItem
        {
            bgSprite = ground,
            nameLabel = row.AddText("", TextKind.Value, Left, 21, TextAlign.Left).Sized(10.5f).Clamp(Width - 20),
            detailLabel = detail,
            upgradeLevels = [.. Enumerable.Range(0, MostLevels).Select(level => row.AddSprite("point_01", Left + 5 + level * 12, -21))],
            upgradeBtn = buy,
            costLabel = buy.Owner.AddText("", TextKind.Value, -7, 0, TextAlign.Left),
            lockSprite = row.AddSprite("mark_lock", Width / 2 - 14, 18, 16, 16),
            scaleTween = shine.Owner.Add(new ScaleTween { From = new Vector2(0.9f), To = new Vector2(1.04f), Duration = 0.5f, Easing = Easing.Out }),
            alphaTween = shine.Owner.Add(new AlphaTween { From = 0.9f, To = 0, Duration = 0.5f }),
        });
        // The shining frame lies over the row unseen until DelayUnlock plays its tweens.
        shine.Alpha = 0;
        buy.Clicked = made.OnUpgradBtnClick;
        made.scaleTween.Finished = made.OnScaleTweenEnd;
        return row;
    }

    public void RefreshByAttr()
    {
        if (mAttr is null) return;
        bool isComplete = mAttr.IsComplete();
        upgradeBtn.Owner.SetActive(!isComplete);
        bgSprite.SpriteName = isComplete ? "levelup_bar_02" : "levelup_bar_01";
        if (isComplete)
        {
            // Asked for at each refresh of a completed perk, not only at the purchase that
            // completed it. The second achievement needs the list of incomplete perks to be empty.
            SteamWork.UnlockAchievement(AchType.eACH36);
            if (CarryOverAttribute.GetUncompleteList(null).Count == 0) SteamWork.UnlockAchievement(AchType.eACH37);
        }
        else if (Next is { } next)
        {
            // Without a userProperty the comparison with null is false, so the button is not
            // usable.
            upgradeBtn.IsUsable = GameData.userProperty?.goldCoins >= next.cost;
            costLabel.Text = $"{next.cost}";
            costLabel.Look = costLabel.Look with { Color = upgradeBtn.IsUsable ? UI.Money : UI.Worse };
        }
        // With 4 levels of which 2 are bought, points 0 and 1 are filled, 2 and 3 are open, and 4
        // and 5 are hidden. Levels beyond the number of points would not be drawn.
        for (int i = 0; i < upgradeLevels.Length; i++)
        {
            upgradeLevels[i].Owner.SetActive(i < mAttr.groupList?.Count);
            upgradeLevels[i].SpriteName = i < mAttr.curLevel ? "point_02" : "point_01";
            upgradeLevels[i].MakePixelPerfect();
        }
        lockSprite.Owner.SetActive(false);
    }

    /// <summary>Gold and perk change together, or neither does.</summary>
    public void OnUpgradBtnClick()
    {
        // Gold is checked again here and not left to the state of the button, so the purse can't
        // fall below zero by a purchase.
        if (mAttr is null || Next is not { } next || GameData.userProperty is not { } purse || purse.goldCoins < next.cost) return;
        DbManagerEx.InBatch(() =>
        {
            purse.goldCoins -= next.cost;
            purse.UpdateDataToDb();
            mAttr.Unlock();
        });
        GameData.StashData(false); // the hero who waits has it, too
        SteamWork.SaveSoon(); // it was expensive
        panel.RefreshList();
        upgradeBtn.Owner.Need<Newcomer>().Begin(); // a double click buys one level
    }

    /// <param name="withAni">Scrolls to the row and lets it shine.</param>
    public void UnLock(bool withAni)
    {
        if (!withAni)
        {
            lockSprite.Owner.SetActive(false);
            return;
        }
        // Starts the scroll time anew. The target is the row's share of all rows: with 10 perks, 2
        // per line, index 4 lies in row 3 of 5, so the slider goes to 0.6.
        mDelayUnLockTime = 0;
        Run(DelayUnlock(panel.slider.Value, (float)GetCurrentRow() / panel.GetMaxRow()));
    }

    /// <summary>From 1.</summary>
    public int GetCurrentRow() => (index + panel.table.PerLine) / panel.table.PerLine;

    public void OnScaleTweenEnd() => lockSprite.Owner.SetActive(false);

    private IEnumerator<Wait> DelayUnlock(float startValue, float endValue)
    {
        // Scrolls down only: if the list is already at the target or past it, the row shines at
        // once. Math.Min keeps the last frame, which may overshoot the duration, from passing
        // endValue.
        while (endValue > startValue && mDelayUnLockTime < CommonTooltipCarrayOverPanel.delayUnlockDuration)
        {
            mDelayUnLockTime += Clock.Delta;
            panel.slider.Value = startValue + (endValue - startValue) * Math.Min(mDelayUnLockTime / CommonTooltipCarrayOverPanel.delayUnlockDuration, 1);
            yield return Wait.Frame;
        }
        scaleTween.Reset();
        alphaTween.Reset();
        // When the scale tween ends, its Finished handler calls OnScaleTweenEnd, which hides the
        // lock.
        scaleTween.PlayForward();
        alphaTween.PlayForward();
    }
}
