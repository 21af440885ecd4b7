/*
 * Lets the player spend a hero's unspent attribute points one at a time on four cards. Build lays
 * out the window, makes a card for each entry of Rows and wires the clicks; Begin closes again at
 * once if there is nothing to spend, otherwise it fills in the numbers and clears the choice. The
 * chosen card lives in Select, whose setter keeps frame, button and texts in step. OnAddClick then
 * spends a point through Spend, and either closes the window or refreshes it with the same card
 * still chosen.
 */
using Gorvath.Engine;

namespace Gorvath;

/// <summary>Spends the attribute points of a new level, one by one. It stays until all are spent.</summary>
public sealed class PointModifyInit : CommonTooltipPanelBase
{
    private const float Width = 400, Height = 214, CardWidth = 86, CardHeight = 78, CardStep = 94;

    /// <summary>
    /// The order here is the order of the cards from left to right, and Build pairs cards[i] with
    /// Rows[i]. A new attribute also needs its case in Spend, ValueOf and Tell, where the last arm
    /// stands for dexterity.
    /// </summary>
    private static readonly (AttrType Type, LocalizationType Name, string Icon)[] Rows =
    [
        (AttrType.eStrength, LocalizationType.eStrength, "buff_str_up"), (AttrType.eStamina, LocalizationType.eStamina, "buff_sta_up"),
        (AttrType.eIntelligence, LocalizationType.eIntelligence, "buff_int_up"), (AttrType.eDex, LocalizationType.eDex, "buff_dex_up"),
    ];

    public required Label defaultLabel, selectAttrLabel, selectAttrDetailLabel, pointsLabel;
    public required UIButton doneButton;
    public required JoyStickButtonCollection collection;

    private readonly List<ActorAttrManager> rows = [];
    private ActorAttrManager? selectAttr;

    /// <summary>The chosen attribute; setting it also tells what one more point would change.</summary>
    public ActorAttrManager? Select
    {
        get => selectAttr;
        set
        {
            // The old frame goes dark before the new one lights up, so setting the same row again
            // leaves it lit. With null no frame is lit.
            selectAttr?.selectSprite.Owner.SetActive(false);
            selectAttr = value;
            selectAttr?.selectSprite.Owner.SetActive(true);
            // The button and the hint to choose take turns: one shows while a row is chosen, the
            // other while none is.
            doneButton.Owner.SetActive(value != null);
            defaultLabel.Owner.SetActive(value is null);
            (selectAttrLabel.Text, selectAttrDetailLabel.Text) = value is null ? ("", "") : Tell(value.attrType);
        }
    }

    public static SceneObject Build()
    {
        var window = UI.Window("point_modify", Width, Height, "cm_level_up");
        // Four cards centred on the window: i - 1.5 gives -1.5, -0.5, 0.5 and 1.5, so they stand
        // at -141, -47, 47 and 141. The outer edges reach 141 + 43 = 184, inside the half width of
        // 200; a fifth card would need another offset and more width.
        var cards = Rows.Select((_, i) => window.AddNode($"{Rows[i].Type}", (i - 1.5f) * CardStep, 24)).ToArray();
        var panel = window.Add(new PointModifyInit
        {
            defaultLabel = window.AddText("at_choose_attribute", TextKind.Body, 0, -44),
            selectAttrLabel = window.AddText("", TextKind.Story, 0, -33),
            selectAttrDetailLabel = window.AddText("", TextKind.Body, 0, -52),
            pointsLabel = window.AddText("", TextKind.Value, Width / 2 - UI.Padding, Height / 2 - 20, TextAlign.Right),
            doneButton = window.AddPlate("cm_spend_point", 0, 25 - Height / 2, width: 130),
            collection = window.Add(new JoyStickButtonCollection { objects = cards }),
        });
        // Wired only now because the handler belongs to the panel, which doesn't exist yet while
        // its own fields are being filled. AddRow needs the finished panel too, as the root of
        // each row.
        panel.doneButton.Clicked = panel.OnAddClick;
        for (int i = 0; i < Rows.Length; i++) panel.AddRow(cards[i], Rows[i].Type, Rows[i].Name, Rows[i].Icon);
        return window;
    }

    public override void Begin()
    {
        // The pattern fails for a missing hero as well as for one without points, so Refresh below
        // can rely on a hero.
        if (Hero.GetCurHero() is not { attrPoints: > 0 })
        {
            UnShow(); // spent in an earlier opening
            return;
        }
        base.Begin();
        Refresh();
        Select = null;
        collection.Reset();
    }

    // It wants an answer.
    public override void OnBgMaskClick() { }

    public override void OnEscapeClick() { }

    /// <summary>
    /// The gamepad confirms with the same method as the button, so both follow the same checks.
    /// </summary>
    public override bool DoCommonTooltipStickInput() => collection.ProcessRow(OnAddClick);

    /// <summary>Spends a point on the chosen attribute.</summary>
    public void OnAddClick()
    {
        // Without a choice there is only a sound; no point is lost.
        if (Select is not { } chosen)
        {
            AudioManager.GetInstance()?.PlayWrong();
            return;
        }
        if (Hero.GetCurHero() is { attrPoints: > 0 } hero) Spend(hero, chosen.attrType);
        // Asked again after spending. With 2 points the first click leaves 1 and the window stays;
        // the second leaves 0 and closes it. It also closes when there is no hero any more.
        if (Hero.GetCurHero() is not { attrPoints: > 0 })
        {
            CommonTooltip.Instance?.ShowPointModify(false);
            return;
        }
        Refresh();
        // Setting the same row again looks idle, but it makes the setter tell the values anew:
        // after going from 10 to 11 the text must speak of 11 and 12.
        Select = chosen;
    }

    /// <summary>
    /// Takes the point and raises the base value by one. The caller has to make sure that a point
    /// is left, since nothing here keeps attrPoints from going below zero.
    /// </summary>
    private static void Spend(Hero hero, AttrType type)
    {
        hero.attrPoints--;
        switch (type)
        {
            case AttrType.eStrength: hero.baseAttr.strength++; break;
            case AttrType.eIntelligence: hero.baseAttr.intelligence++; break;
            case AttrType.eDex: hero.baseAttr.dex++; break;
            case AttrType.eStamina: hero.baseAttr.stamina++; break;
        }
        // Has to follow the raise, so that it works with the new base value.
        hero.InitAttr(isReset: false, isInitEquip: false, isInitBase: true);
    }

    /// <summary>
    /// Reads the hero's total from GetTotalAttrVal, not the bare base value that Spend raises. It
    /// needs a current hero.
    /// </summary>
    private static int ValueOf(AttrType type)
    {
        var all = Hero.GetCurHero()!.GetTotalAttrVal(AttrOperateAction.eGetAll);
        return type switch { AttrType.eStrength => all.strength, AttrType.eStamina => all.stamina, AttrType.eIntelligence => all.intelligence, _ => all.dex };
    }

    /// <summary>The value now and with one more point, and what that point does.</summary>
    private static (string Change, string Effect) Tell(AttrType type)
    {
        var hero = Hero.GetCurHero()!;
        int value = ValueOf(type);
        // Puts the value now and the next one into the text, such as 12 and 13.
        string Change(string key) => string.Format(Localization.Get(key), value, value + 1);
        return type switch
        {
            AttrType.eStrength => (Change("at_improve_strength"),
                string.Format(Localization.Get("av_strength_effect"), Hero.CalculateDeltaEquipBonusByStrength(1))),
            AttrType.eStamina => (Change("at_improve_stamina"), string.Format(Localization.Get("av_stamina_effect"), hero.GetStamina2Hp())),
            AttrType.eIntelligence => (Change("at_improve_intelligence"),
                string.Format(Localization.Get("av_intelligence_effect"), Hero.CalculateDeltaEquipBonusByIntel(1), hero.CalculateDeltaResistRate(1))),
            _ => (Change("at_improve_dex"), string.Format(Localization.Get("av_dex_effect"),
                Hero.CalculateDeltaEquipBonusByDex(1), hero.CalculateDeltaHitRate(1), hero.CalculateDeltaDodgeRate(1))),
        };
    }

    /// <summary>
    /// Fills one card and ties it to a row. The frame that marks the choice starts hidden, and the
    /// row keeps it so that the setter of Select can switch it.
    /// </summary>
    private void AddRow(SceneObject card, AttrType type, LocalizationType name, string icon)
    {
        var button = card.AddFrame("frame_answer", 0, 0, CardWidth, CardHeight).MakeButton();
        var chosen = card.AddFrame("frame_row_on", 0, 0, CardWidth, CardHeight);
        chosen.Owner.SetActive(false);
        card.AddSprite(icon, 0, 15, 34, 34);
        card.AddStatName(name, TextKind.Name, 0, -12);
        var value = card.AddText("", TextKind.Value, 0, -27).Sized(13);
        var row = card.Add(new ActorAttrManager { attrType = type, root = this, selectSprite = chosen, valueLabel = value });
        button.Clicked = row.OnClick;
        rows.Add(row);
    }

    /// <summary>
    /// Writes the points left and the four values. Both callers have checked for a hero with points
    /// first, which the code here takes for granted.
    /// </summary>
    private void Refresh()
    {
        pointsLabel.Text = string.Format(Localization.Get("at_points_left"), Hero.GetCurHero()!.attrPoints);
        foreach (var row in rows) row.valueLabel.Text = $"{ValueOf(row.attrType)}";
    }
}
