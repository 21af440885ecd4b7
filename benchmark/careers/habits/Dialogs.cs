/*
 * Gives the open dialog one answer for each call of Act, with clicks that Answer picks by the type
 * of the panel; Card, Best, Offer and Aim choose among its buttons, and Close handles the types
 * without an arm of their own. The fields last and tries count how often the same panel has been
 * met in a row. Some answers turn from taking to leaving as that count grows, and past Patience a
 * StuckException ends the wait.
 */
using Gorvath.Engine;
using Keys = Gorvath.Engine.Key;

namespace Gorvath.Benchmark;

/// <summary>Answers the dialog that is open. What he has asked for himself he confirms; what only tells he closes.</summary>
internal sealed class Dialogs(Hand hand) : IHabit
{
    private const int Patience = 40;

    private CommonTooltipPanelBase? last;
    private int tries;

    public bool Act()
    {
        // Without a dialog last and tries stay as they are, so the same panel object goes on with
        // its old count when it shows again before any other.
        if (CommonTooltipPanelBase.currentPanel is not { } panel || GameOverUI.isShowing) return false;
        // The first meeting counts as 0, so the exception comes at the 42nd call in a row with one
        // panel, when tries is 41.
        tries = panel == last ? tries + 1 : 0;
        last = panel;
        if (tries > Patience) throw new StuckException($"a {panel.GetType().Name} does not go away");
        World.Run(0.2f); // it grows
        if (!Answer(panel)) World.Run(0.3f);
        return true;
    }

    /// <summary>
    /// Where two clicks are joined, the second is made only if the first succeeded. A treasure box
    /// is emptied at tries 0 and 1 and closed from 2 on, so what can't be taken doesn't hold him
    /// there.
    /// </summary>
    private bool Answer(CommonTooltipPanelBase panel) => panel switch
    {
        PointModifyInit points => hand.Click(Card(points)) && hand.Click(points.doneButton.Owner),
        CommonTooltipDungeonReward reward => hand.Click(Best(reward)?.Owner) && hand.Click(reward.confirmButton.Owner),
        CommonTooltipTreasureBox box => hand.Click(tries < 2 ? box.takeAllButton.Owner : box.closeButton.Owner),
        CommonTooltipGodBox god => hand.Click(god.believeBtn.IsUsable ? "cm_believe" : "cm_believe_not"),
        CommonTooltipInstalMorvane offering => Offer(offering),
        CommonTooltipTombStone => hand.Click(tries < 2 ? "cm_take_it" : "cm_leave_it"),
        CommonTooltipXbowDirection ballista => hand.Click(Aim(ballista)),
        CommonTooltipHint hint => hand.Click(hint.confirmBtn.Owner) || hand.Click(hint.singleOkBtn.Owner),
        CommonTooltipFirstWorshipPanel => hand.Click("cm_pray"),
        CommonTooltipPoem => hand.Click("cm_poem_end"),
        _ => Close(),
    };

    private bool Close()
    {
        hand.Press(Keys.Escape);
        return true;
    }

    /// <summary>Every third point makes him tougher, the others help the weapon in his hand.</summary>
    private static SceneObject? Card(PointModifyInit panel)
    {
        // Level 6 gives stamina; level 7 goes by the weapon. Magic is tested before range, so a
        // magic weapon that strikes from afar still asks for intelligence, and an empty hand for
        // strength.
        var best = Sight.Me.level % 3 == 0 ? AttrType.eStamina : Sight.Me.GetEquipBySlot(EquipSlot.eMainHand) switch
        {
            { attackMode: AttackMode.eMagicAttack } => AttrType.eIntelligence,
            { attackRange: AttackRange.eRemote } => AttrType.eDex,
            _ => AttrType.eStrength,
        };
        return panel.Owner.All<ActorAttrManager>().First(card => card.attrType == best).Owner;
    }

    private static DungeonRewardButton? Best(CommonTooltipDungeonReward panel)
    {
        BonusType[] wishes = Sight.Me.HpRate < 0.7f ? [BonusType.eHp] : [];
        wishes = [.. wishes, BonusType.eSkillShop, BonusType.eEquipShop, BonusType.eCoin, BonusType.eMp, BonusType.eHp];
        // A type that isn't in wishes has index -1, which as uint becomes 4294967295 and sorts
        // last instead of first. When he is hurt eHp stands in the list twice, and IndexOf finds
        // the front one.
        return panel.buttons.Where(static button => button.Owner.IsActive).OrderBy(button => (uint)Array.IndexOf(wishes, button.type)).FirstOrDefault();
    }

    /// <summary>A stone of which he has most.</summary>
    private bool Offer(CommonTooltipInstalMorvane panel)
    {
        // Cancels when the largest stack is empty, when a click fails, or from the fourth meeting
        // with the panel on.
        bool isOffered = panel.morvanes.MaxBy(static stone => stone.DisplayRuneNum) is { DisplayRuneNum: > 0 } stone
            && tries < 3 && hand.Click(stone.Owner) && hand.Click("cm_offer");
        return isOffered || hand.Click("cm_cancel");
    }

    /// <summary>Where most of them stand in a row.</summary>
    private static SceneObject? Aim(CommonTooltipXbowDirection panel)
    {
        if (panel.xBow.OrNone() is not { } ballista) return null;
        (SceneObject Arrow, Func<Monster, bool> IsHit)[] ways =
        [
            (panel.topArrow, one => one.Col == ballista.Col && one.Row < ballista.Row),
            (panel.bottomArrow, one => one.Col == ballista.Col && one.Row > ballista.Row),
            (panel.leftArrow, one => one.Row == ballista.Row && one.Col < ballista.Col),
            (panel.rightArrow, one => one.Row == ballista.Row && one.Col > ballista.Col),
        ];
        // At least one arrow must be active, since MaxBy over tuples throws on an empty sequence.
        // On a tie the earlier way wins: top, bottom, left, right.
        return ways.Where(static way => way.Arrow.IsActive).MaxBy(way => Sight.Monsters.Count(way.IsHit)).Arrow;
    }
}
