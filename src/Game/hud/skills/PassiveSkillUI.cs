/*
 * Shows the hero's passive skill in its place and makes the object that carries out its effect.
 * CheckPassiveSkill generates that object from the hero's row and activates it; the static
 * currentSkill holds it until all data is reset. Clicks, tips and the picture read the row
 * instead, so they work without the object.
 */
namespace Gorvath;

/// <summary>The place of the skill that works by itself.</summary>
public sealed class PassiveSkillUI : SkillUIBase
{
    public static AffixSkillBase? currentSkill;

    static PassiveSkillUI() => GameData.onResetAllData += static () => currentSkill = null;

    private static HeroPassiveSkillAttribute? Row => Hero.GetCurHero()?.passiveSkill;

    /// <summary>Makes the hero's passive skill, once a run.</summary>
    public static void CheckPassiveSkill()
    {
        if (Row is not { } row) return;
        currentSkill = HeroPassiveSkillFactory.GenerateByType(row.type);
        currentSkill?.Activate(new AffixBaseAttribute { id = row.id, affixName = row.name, affixDetail = row.detail }, Hero.GetCurHero()!);
    }

    /// <summary>It needs nobody to use it, and says so.</summary>
    public override void OnLeftClick()
    {
        if (Row is { } row) CommonTooltip.Instance?.ShowToast(string.Format(Localization.Get("at_passive_skill"), row.detail), 3, false);
        UI.Refuse(Owner);
    }

    public override void OnRightClick()
    {
        if (Row is { } row) CommonTooltip.Instance?.ShowSkillTip(true, row.name, row.detail, row.normalSprite, isNew: false, slotIndex: -1);
    }

    internal string Tell() => Row is { } row ? HoverTip.Compose(row.name, row.detail) : "";

    protected override void OnStarted()
    {
        // An empty sprite name leaves the button the picture it already has.
        if (Row is { normalSprite: not "" } row) imageButton.NormalSprite = row.normalSprite;
    }
}
