/*
 * Shows a monster's picture, values and abilities, the last in a list that can scroll. The opener
 * sets mMonsterAttr and mIsNew; Begin hands the monster to the MonsterAttr property, which fills
 * the labels and builds one row per ability. The first OnStep after that settles whether a scroll
 * bar is needed and shifts the list. End removes the rows and lets a waiting tutorial go on.
 */
using System.Numerics;
using Gorvath.Engine;

namespace Gorvath;

/// <summary>Everything about one monster.</summary>
public sealed class CommonTooltipMonster : CommonTooltipPanelBase
{
    private const float Width = 410, Height = 290, Left = UI.Padding - Width / 2, PictureSize = 104;
    /// <summary>
    /// ListX is the centre of the list when no bar is needed, with its right edge one padding from
    /// the window's edge. OnStep moves it left by BarWidth when the bar appears.
    /// </summary>
    private const float ListWidth = 252, ListHeight = 196, ListX = Width / 2 - UI.Padding - ListWidth / 2, BarWidth = 9;

    /// <summary>The tutorial goes on when this window closes.</summary>
    public static bool addTutorialIndexWhenClose;

    /// <summary>
    /// Only handed over: a change while the window is open has no effect until the next Begin.
    /// MonsterAttr redraws at once.
    /// </summary>
    public Monster? mMonsterAttr;

    /// <summary>The player meets its kind for the first time.</summary>
    public bool mIsNew;

    public required SceneObject newSprite;
    public required Table table;
    public required ScrollView scrollView;

    /// <summary>Tells that there is more below; the list makes room for it.</summary>
    public required Slider slider;
    public required Label nameLabel, attackLabel, hpLabel, armorLabel, hitLabel, dodgeLabel, regisitLabel, criticalLabel;
    public required Sprite avatarSprite, monsterTypeSprite;

    /// <summary>Beside the number of the attack: armor doesn't stop it.</summary>
    public required Label magicLabel;

    private Monster? monster;
    /// <summary>
    /// False from Begin until the first step has measured the list, so that work is done once for
    /// each opening.
    /// </summary>
    private bool hasScrollViewRefresh;

    public Monster? MonsterAttr
    {
        get => monster;
        set
        {
            monster = value;
            // Removes the rows of the last monster first, or the new ones would be added to them.
            // For null it stops after this and leaves the labels as they were.
            ClearRows();
            if (value is null) return;
            nameLabel.Text = NameOf(value);
            avatarSprite.SpriteName = value.AvatarName;
            monsterTypeSprite.Owner.SetActive(value.NeedMonsterTipBg());
            monsterTypeSprite.SpriteName = MonsterBase.GetMonsterBgNameByType(value.monsterLvlType, value.IsDropMagic);
            (attackLabel.Text, hpLabel.Text, armorLabel.Text) = (value.dmgComponent.Text, $"{value.Hp}", $"{value.curArmor}");
            magicLabel.Owner.SetActive(value.attackMode == AttackMode.eMagicAttack);
            // Needs the new text of the attack, whose width it uses: a number 20 wide puts the
            // word 24 to the left of its place, which leaves a gap of 4.
            magicLabel.Owner.Position = attackLabel.Owner.Position - new Vector2(attackLabel.Width + 4, 0);
            (hitLabel.Text, dodgeLabel.Text, regisitLabel.Text) = ($"{value.HitRate:0%}", $"{value.DodgeRate:0%}", $"{value.finalAttr.extAttr.resistRate:0%}");
            // Only this share is clamped here: 1.3 shows as 100% and -0.1 as 0%. The format
            // multiplies by 100, so 0.25 reads 25%.
            criticalLabel.Text = $"{Math.Clamp(value.finalAttr.extAttr.criticalAtkRate, 0, 1):0%}"; // such a blow takes twice what its plate shows
            var skills = value.GetToolTipDetail();
            for (int i = 0; i < skills.Count; i++) AddSkill($"skill_detail_{i}", skills[i]);
            // A monster without abilities gets one row that says so, so the list is not left
            // blank.
            if (skills.Count == 0) AddSkill("none", new CommonTooltipMonsterSkillAttribute { detail = Localization.Get("at_no_ability") });
            // Stacks the rows, and so waits until each of them has its final height.
            table.Reposition();
        }
    }

    public static SceneObject Build()
    {
        const float top = Height / 2 - 44, pictureX = Left + PictureSize / 2;
        var window = UI.Window("monster_tip", Width, Height, " ");
        window.AddPlate("cm_hud_close", 0, TipFrame.ButtonRise - Height / 2, static () => CommonTooltip.Instance?.ShowMonsterTip(false), 104);
        window.AddFrame("frame_card", pictureX, top - PictureSize / 2, PictureSize, PictureSize);
        var list = window.AddNode("abilities", ListX, top - ListHeight / 2);
        // Starts at the left edge of the list, half its width from the centre, so the rows can
        // count their places from 0.
        var content = list.AddNode("content", -ListWidth / 2);
        var view = list.Add(new ScrollView { ViewSize = new Vector2(ListWidth, ListHeight) });
        var slider = window.AddScrollBar(view, ListX + ListWidth / 2 + 3, top - ListHeight / 2, ListHeight - 8);
        // The values stand below the picture, 13.3 apart. With top at 145 - 44 = 101, row 0 lies
        // at 101 - 104 - 11 = -14 and row 6 at -93.8.
        Label AddStat(LocalizationType name, int row) => window.AddValue(name, Left + 2, Left + PictureSize - 2, top - PictureSize - 11 - 13.3f * row);
        window.Add(new CommonTooltipMonster
        {
            nameLabel = window.Child("title")!.Need<Label>(),
            monsterTypeSprite = window.AddSprite("npc_bg_001", pictureX, top - PictureSize / 2, 100, 100),
            avatarSprite = window.AddSprite("", pictureX, top - PictureSize / 2, 86, 86),
            newSprite = AddNewMark(window, pictureX, top - 4),
            attackLabel = AddStat(LocalizationType.eATK, 0),
            hpLabel = AddStat(LocalizationType.eHP, 1),
            magicLabel = window.AddStatName(LocalizationType.eAtkMagical, TextKind.Small, 0, 0, TextAlign.Right),
            armorLabel = AddStat(LocalizationType.eArmor, 2),
            hitLabel = AddStat(LocalizationType.eHit, 3),
            dodgeLabel = AddStat(LocalizationType.eDodge, 4),
            regisitLabel = AddStat(LocalizationType.eResist, 5),
            criticalLabel = AddStat(LocalizationType.eCritical, 6),
            table = content.Add(new Table { Padding = new Vector2(0, 2) }),
            scrollView = view,
            slider = slider,
        });
        return window;
    }

    public override void Begin()
    {
        base.Begin();
        // The close button lies at ButtonRise - Height / 2 inside the window. Adding this position
        // cancels both terms and leaves ButtonPlace, so the button's place doesn't depend on the
        // window's height.
        Owner.Position = new Vector2(0, TipFrame.ButtonPlace - TipFrame.ButtonRise + Height / 2);
        MonsterAttr = mMonsterAttr;
        newSprite.SetActive(mIsNew);
        hasScrollViewRefresh = false;
    }

    public override void End()
    {
        base.End();
        ClearRows();
        // Passed by reference, so that the call can change the flag itself and not a copy.
        TutorialTip.GoOnAfter(ref addTutorialIndexWhenClose);
    }

    /// <summary>Elites carry their rank before the name, in Chinese behind it.</summary>
    public static string NameOf(Monster monster)
    {
        // Checked before the rank, so an elite turned into a sheep shows neither its name nor its
        // rank.
        if (monster.IsInSheepStatus()) return Localization.Get("cm_sheep");
        if (monster.monsterLvlType != MonsterLevelType.eElite) return monster.actorName;
        return GameData.isChinese ? monster.actorName + Localization.Get("cm_elite") : $"{Localization.Get("cm_elite")} {monster.actorName}";
    }

    protected override void OnStep()
    {
        // Runs on every step, so the bar follows the list however it was scrolled; the rest runs
        // once for each opening.
        slider.Value = scrollView.Share.Y;
        if (hasScrollViewRefresh) return;
        hasScrollViewRefresh = true;
        scrollView.ResetOffset();
        slider.Owner.SetActive(scrollView.IsLonger);
        // Sets the place in both cases, because the window is used again: a short list after a
        // long one has to move back by 9.
        scrollView.Owner.Position = scrollView.Owner.Position with { X = scrollView.IsLonger ? ListX - BarWidth : ListX };
    }

    private static SceneObject AddNewMark(SceneObject window, float x, float y)
    {
        var ribbon = window.AddFrame("frame_ribbon", x, y, 62, 16).Owner;
        ribbon.AddText("cm_new", TextKind.Plate);
        return ribbon;
    }

    private void ClearRows()
    {
        // Goes through a copy, since destroying a row may change the collection of children.
        foreach (var row in table.Owner.Children.ToArray()) row.Destroy();
    }

    /// <summary>
    /// Builds a row from the top down, with y as the next free height below 0. A skill with an
    /// empty name gets no heading, and its text moves up by 13.
    /// </summary>
    private void AddSkill(string name, CommonTooltipMonsterSkillAttribute skill)
    {
        const float padding = 8;
        var row = table.Owner.AddNode(name);
        var bg = row.AddFrame("frame_sheet", ListWidth / 2, 0, ListWidth, 10);
        float y = -padding;
        if (skill.name != "")
        {
            row.AddText(skill.name, TextKind.Heading, padding, y - 4, TextAlign.Left);
            y -= 13;
        }
        var detail = row.AddParagraph(skill.detail, TextKind.Body, padding, y, ListWidth - 2 * padding);
        // With the pivot at the top the sheet grows downward. Its first height of 10 is replaced
        // once the text is known: a text 30 high under a heading has y at -21, which gives 30 + 8
        // + 21 = 59, and without a heading 46.
        bg.Pivot = new Vector2(0.5f, 1);
        bg.Height = detail.Height + padding - y;
    }
}
