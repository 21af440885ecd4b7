/*
 * Shows a god on a cell and lets the hero take him in one prayer. A click either refuses or opens
 * the god box with this statue as its target; the box's answer converts the hero and marks the
 * statue as used. The text of the box ends with the curses of the god who would be left.
 */
using Gorvath.Engine;

namespace Gorvath;

/// <summary>The statue of a god, for one prayer.</summary>
public sealed class GodGrid : GridBase, IGodBoxTarget
{
    public GodAttribute? god;
    public bool used;
    public required Sprite sprite;

    GodAttribute? IGodBoxTarget.Offered => god;

    protected override string About => "bt_god_stone";

    public override void OnLeftClick()
    {
        if (god is null) return;
        bool isOwn = god.type == GodAttribute.curGod?.type;
        if (used || god.isBetrayal || isOwn)
        {
            // His own god comes before the other reasons: a used statue whose god he now follows
            // says so, and does not say that the god remembers.
            Refuse(string.Format(Localization.Get(isOwn ? "at_god_is_yours" : "at_god_remembers"), god.name));
            return;
        }
        string text = $"[93AEBA]{god.detail}\n\n{god.buffList.FirstOrDefault()?.detail}[-]{TellRevenge("\n\n")}";
        CommonTooltip.Instance?.ShowGodBox(true, god.spriteName, text, 0, this);
    }

    /// <summary>The dialog's answer: the hero believes. Another god hears of it.</summary>
    public void OnGodBoxSelect()
    {
        // Checked again, so a second answer from the box changes nothing.
        if (used || god is null || Hero.GetCurHero() is not { } hero) return;
        // Asked before Sati2God, so that toast and sound go by the god he had until now.
        if (GodAttribute.curGod is { } before)
        {
            Toast("at_have_give_up_god", before.name);
            AudioManager.GetInstance()?.PlayThunder();
        }
        else
        {
            if (!GameData.IsFirstWorship) Toast("at_have_believe_god", god.name, god.ringName); // the first time a dialog tells more
            AudioManager.GetInstance()?.PlayBelieveGod();
        }
        hero.Sati2God(god, isInGame: true);
        used = true;
        sprite.SpriteName = god.spriteNameHL;
    }

    protected override void OnStarted()
    {
        if (god != null) sprite.SpriteName = god.spriteName;
        OpenAround();
    }

    /// <summary>What it costs to leave the present god.</summary>
    /// <param name="gap">To the words before it.</param>
    internal static string TellRevenge(string gap)
    {
        // With no god to leave the gap goes too, and the text before it ends clean.
        if (GodAttribute.curGod is not { } left) return "";
        string curses = string.Join("; ", left.debuffList.Select(static curse => curse.detail));
        return $"{gap}[ff7a68]{string.Format(Localization.Get("at_god_will_curse"), left.name, curses)}[-]";
    }

    private static void Toast(string key, params object[] names) => CommonTooltip.Instance?.ShowToast(string.Format(Localization.Get(key), names), 3, false);
}
