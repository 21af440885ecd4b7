/*
 * Builds the scene of the game over page and keeps the parts that change later in the fields of
 * the page. The shade, the hint about peeking and the victory light hang on the root, everything
 * else on a window node that slides in. When the slide ends, OnPlayTweenEnd starts the counting,
 * which fills the numbers and at last shows the end button. Many parts are grouped as children of
 * one node, so that switching that node shows or hides them together; keep this when moving
 * things.
 */
using System.Numerics;
using Gorvath.Engine;

namespace Gorvath;

// On the left what became of the hero, on the right what he has done.
public sealed partial class GameOverUI
{
    /// <summary>
    /// Measured from the middle of the window. Fate is the centre of the left column, whose card
    /// spans -141 - 64 = -205 to -77; the right column runs from Left at -34 to Right at 235 - 24 =
    /// 211.
    /// </summary>
    private const float Width = 470, Height = 320, Top = Height / 2, Fate = -141, Left = -34, Right = Width / 2 - 24, CardY = 44, CardSize = 128;
    /// <summary>
    /// So many sprites are made for stones. ShowStones hides those a conquest doesn't need, and has
    /// no place for a sixth stone.
    /// </summary>
    private const int MostStones = 5;

    /// <summary>
    /// The order matters beyond the layout: labelsList follows it, and PlayAnim pairs labelsList[i]
    /// with valuesList[i]. Whoever moves or adds a deed must do the same with the values, or
    /// numbers land beside the wrong text.
    /// </summary>
    private static readonly (string Icon, string Text)[] Deeds =
    [
        ("deed_normal", "cm_killed_normal"), ("deed_elite", "cm_killed_elite"), ("deed_boss", "cm_killed_boss"),
        ("deed_auxiliary", "cm_used_auxiliaries"), ("deed_trap", "cm_triggered_traps"), ("deed_prop", "cm_used_props"),
    ];

    public required Label titleLabel, peekLabel, wonLabel, killYouTextLabel, killerLabel;
    public required Label floorIndex, heroLvl, scores, bonusCoins, modeFactorLabel, runewordsFactorLabel;
    public required SceneObject killYouObj, congratulationObj, victoryLight, newHighScore;
    public required Sprite fateCard, monsterSprite, modeSprite;
    public required Sprite[] runeWordsSprites;
    public required List<Label> labelsList;
    public required UIButton endBtn, rewardBtn;
    public required Tween playTween;

    public static SceneObject Build()
    {
        var root = new SceneObject("game_over_page");
        root.Add<Panel>();
        var shade = root.AddMask(0.86f);
        // Takes the root's panel as its page, so the panel has to be added before this.
        shade.Owner.Add(new PeekArea { Page = root.Need<Panel>() });
        var peek = root.AddText("at_peek_at_floor", TextKind.Small, 0, -Top - 15);
        var light = root.AddSprite("victory_light").Owner;
        light.Add(new AlphaTween { Duration = 1.2f, PlaysWhenShown = true });
        // Holds all that slides and fades in together; what hangs on the root stays where it is.
        var window = root.AddNode("window");
        window.Add(new Sprite("frame_panel", Width, Height) { IsSliced = true });
        window.Add<BeingRead>();

        // What became of him.
        var card = window.AddFrame("frame_card", Fate, CardY, CardSize, CardSize);
        var killer = window.AddNode("killer", Fate, CardY);
        // The killer's name becomes a child of this caption further down. ShowKiller hides the
        // caption when there is no name, and the words above the name go with it.
        var caption = killer.AddText("cm_slain_by", TextKind.Small, 0, -CardSize / 2 - 9).Owner;
        var wonBy = window.AddNode("congratulation", Fate, CardY);
        wonBy.AddSprite("fx_rays", 0, 0, CardSize - 6, CardSize - 6);
        wonBy.AddSprite("run_won", 0, 0, 112, 112);
        var won = wonBy.AddParagraph("at_run_won", TextKind.Body, 0, -CardSize / 2 - 10, 160, TextAlign.Center);
        window.AddFrame("frame_sheet", Fate, -89, 150, 36);
        var floor = window.AddValue("cm_floor", Fate - 66, Fate + 66, -81);
        var level = window.AddValue("cm_level", Fate - 66, Fate + 66, -97);

        // What he has done.
        window.AddText("cm_deeds", TextKind.Heading, Left, 104, TextAlign.Left);
        var labels = new List<Label>();
        for (int i = 0; i < Deeds.Length; i++)
        {
            // Six rows, 17 apart, from 86 down to 86 - 85 = 1. The line below them is at -14, so a
            // seventh row at -16 would run into it.
            float y = 86 - 17 * i;
            window.AddSprite(Deeds[i].Icon, Left + 7, y, 14, 14);
            labels.Add(window.AddValue(Deeds[i].Text, Left + 20, Right, y));
        }
        window.AddLine((Left + Right) / 2, -14, Right - Left);
        window.AddText("cm_score", TextKind.Heading, Left, -34, TextAlign.Left);
        var factor = window.AddText("", TextKind.Value, Left + 88, -34, TextAlign.Left);
        // The label is empty at first, so the hover tip gets an area of fixed size.
        factor.Owner.Add(new HitBox { Size = new Vector2(60, 18) });
        factor.Owner.Add(HoverTip.Of("cm_pay_mode", "cm_pay_mode_detail"));
        var conquest = window.AddText("", TextKind.Value, Left + 130, -34, TextAlign.Left);
        var record = window.AddFrame("frame_ribbon_gold", Right - 40, -57, 86, 17).Owner;
        record.AddText("cm_new_record", TextKind.Plate);
        window.AddText("cm_payout", TextKind.Heading, Left, -84, TextAlign.Left);
        window.AddSprite("coin", Right - 8, -84, 17, 17);

        // The sprite of the killer hangs on the killer node, the mark of the difficulty on its
        // factor and the stones on the conquest's factor. PlayTotalAnim therefore switches on just
        // the two factor labels, and their pictures appear with them.
        var page = new GameOverUI
        {
            titleLabel = window.AddText("", TextKind.Title, 0, Top - 26),
            fateCard = card,
            killYouObj = killer,
            peekLabel = peek,
            monsterSprite = killer.AddSprite("", 0, 0, 108, 108),
            killerLabel = caption.AddText("", TextKind.Story, 0, -13),
            killYouTextLabel = window.AddText("", TextKind.Story, Fate, CardY),
            congratulationObj = wonBy,
            wonLabel = won,
            victoryLight = light,
            floorIndex = floor,
            heroLvl = level,
            labelsList = labels,
            scores = window.AddText("", TextKind.Value, Right, -34, TextAlign.Right).Sized(19),
            bonusCoins = window.AddText("", TextKind.Value, Right - 20, -84, TextAlign.Right).Sized(15),
            modeFactorLabel = factor,
            modeSprite = factor.Owner.AddSprite("level_mark_1", -11, 0, 17, 17),
            runewordsFactorLabel = conquest,
            runeWordsSprites = [.. Enumerable.Range(0, MostStones).Select(i => conquest.Owner.AddSprite("", 7 + 13 * i, -16, 13, 13))],
            newHighScore = record,
            endBtn = window.AddPlate("cm_next_run", Right - 62, 24 - Top, width: 124),
            rewardBtn = window.AddButton("cm_count_again", Left + 56, 24 - Top, width: 112),
            playTween = window.Add(new PositionTween { From = new Vector2(0, 36), Duration = 0.45f, Easing = Easing.Out }),
        };
        page.bonusCoins.Color = UI.Money;
        page.rewardBtn.Owner.Add(HoverTip.Of("cm_count_again", "at_count_again"));
        // A name of any length stays on one line under the card: it shrinks to fit a width of 160.
        page.killerLabel.Style = page.killerLabel.Style with { Fit = TextFit.Shrink, Width = 160, MaxLines = 1, Align = TextAlign.Center };
        // This text stands in the card instead of a picture. A box of 108 in a card of 128 leaves
        // 10 free on each side.
        page.killYouTextLabel.Style = page.killYouTextLabel.Style with { Fit = TextFit.Shrink, Width = 108, Height = 108, Align = TextAlign.Center };
        shade.Owner.Add(new AlphaTween { Duration = 0.4f, PlaysWhenShown = true });
        window.Add(new AlphaTween { Duration = 0.4f, PlaysWhenShown = true });
        root.Add(page);
        // The handlers are methods of the page, so they can be set only once it exists. This one
        // starts the counting, and without it the end button would not be switched on by
        // PlayTotalAnim.
        page.playTween.Finished = page.OnPlayTweenEnd;
        page.endBtn.Clicked = page.OnGameOverBtnClick;
        page.rewardBtn.Clicked = page.OnRewardBtnClick;
        return root;
    }
}
