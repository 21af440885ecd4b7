/*
 * Shows a hero by writing into scene objects that are looked up by name: value labels, the large
 * picture, the skill slots and btn_select. A name that isn't found is skipped silently, so the
 * names here must match those that HeroSelectScene.Build gives. HeroSelectScene.ShowHeroes sets
 * attr, and calls OnClick itself for the active hero.
 */
using Gorvath.Engine;

namespace Gorvath;

/// <summary>A hero of the scene "hero_select". A click shows him.</summary>
public sealed class HeroSelectAvatarButton : Component, IPointerTarget
{
    public HeroAttrClone? attr;

    public void OnClick()
    {
        if (attr is not { baseAttr: var stats } hero) return;
        foreach (var (name, value) in new[]
        {
            ("hero_lv", hero.level), ("hp", stats.hp), ("mp", stats.magic),
            ("strength", stats.strength), ("agile", stats.dex), ("intelligence", stats.intelligence), ("endurance", stats.stamina),
        })
        {
            if (SceneObject.Find(name)?.Get<Label>() is { } label) label.Text = $"{value}";
        }
        if (SceneObject.Find("hero_pic")?.Get<Sprite>() is { } picture) picture.SpriteName = Owner.Need<Sprite>().SpriteName;
        for (int i = 0; i < hero.skillList.Count; i++)
        {
            // Slots count from 1, so skillList[0] goes to skills_pic_1. An entry that is no
            // HeroSkillAttribute becomes null, and its slot then ignores clicks.
            if (SceneObject.Find($"skills_pic_{i + 1}")?.Get<HeroSelectSkillButton>() is { } button) button.skillAttr = hero.skillList[i] as HeroSkillAttribute;
        }
        // OnSelectClick reads the hero from here, so the last avatar clicked is the one that is
        // taken.
        if (SceneObject.Find("btn_select")?.Get<HeroSelectButton>() is { } choice) choice.attr = hero;
    }

    public void OnPointerClick(int button) => OnClick();
}
