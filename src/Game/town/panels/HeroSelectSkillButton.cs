using Gorvath.Engine;

namespace Gorvath;

/// <summary>A skill of the hero who is shown. A click tells what it does.</summary>
public sealed class HeroSelectSkillButton : Component, IPointerTarget
{
    public HeroSkillAttribute? skillAttr;

    public void OnClick()
    {
        if (skillAttr is not { skillType: not SkillType.eUnknow } skill) return;
        if (SceneObject.Find("skills_name")?.Get<Label>() is { } name) name.Text = skill.skillName;
        if (SceneObject.Find("skills_inform")?.Get<Label>() is { } detail) detail.Text = skill.skillDetail;
    }

    public void OnPointerClick(int button) => OnClick();
}
