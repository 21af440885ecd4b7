/*
 * Builds the hero choice and fills it once the scene has started. Build lays out the window and
 * names the nodes; OnStarted then fetches the player's heroes, and ShowHeroes puts an avatar for
 * each into hero_list. From there the names carry the data: an avatar writes to the labels, slots
 * and button that Build named, so a renamed node must be renamed in the avatar and skill buttons
 * too.
 */
using Gorvath.Engine;

namespace Gorvath;

/// <summary>The player's own heroes side by side, with stats and skills. Its parts find each other by name.</summary>
public sealed class HeroSelectScene : Component
{
    public const string LevelName = "hero_select";

    private const float Step = 350;
    private const int MostSkills = 3;

    private static readonly (string Value, LocalizationType Name)[] stats =
    [
        ("hero_lv", LocalizationType.eLevel), ("hp", LocalizationType.eHP), ("mp", LocalizationType.eMP), ("strength", LocalizationType.eStrength),
        ("agile", LocalizationType.eDex), ("intelligence", LocalizationType.eIntelligence), ("endurance", LocalizationType.eStamina),
    ];

    public static void Build()
    {
        var root = new SceneObject("hero_select_scene");
        root.AddSprite("gatehouse");
        var window = UI.Window("window", 420, 300, "cm_choose_hero");
        window.SetParent(root);
        window.AddFrame("frame_card", -142, 50, 92, 92).Owner.AddSprite("", 0, 0, 80, 80).Owner.Name = "hero_pic";
        var list = window.AddNode("hero_list", -142, -44);
        var avatar = list.AddSprite("ibtn_playeridle", 0, 0, 60, 60);
        avatar.Owner.Add<HitBox>();
        avatar.Owner.Add<HeroSelectAvatarButton>();
        // ShowHeroes looks this node up as its template for place and scale, then destroys it.
        avatar.Owner.Name = "skills_pic";
        // The node takes the name from Value, which HeroSelectAvatarButton looks up. Rows go down
        // by 17: the first stands at 84, the seventh at 84 - 6 * 17 = -18.
        for (int i = 0; i < stats.Length; i++) window.AddValue(stats[i].Name, -72, 60, 84 - i * 17).Owner.Name = stats[i].Value;
        // Counts from 1 because the names do. The slots stand at x 96, 132 and 168.
        for (int i = 1; i <= MostSkills; i++)
        {
            var skill = window.AddFrame("frame_slot", 60 + i * 36, 76, 32, 32);
            skill.Owner.Add<HitBox>();
            skill.Owner.Add<HeroSelectSkillButton>();
            skill.Owner.Name = $"skills_pic_{i}";
        }
        window.AddText("", TextKind.Value, 80, 46, TextAlign.Left).Owner.Name = "skills_name";
        window.AddParagraph("", TextKind.Body, 80, 36, 112).Owner.Name = "skills_inform";
        Bind(window.AddPlate("cm_choose", 56, -124), "btn_select", static button => button.OnSelectClick());
        Bind(window.AddButton("cm_back", -56, -124), "btn_back", static button => button.OnBackClick());
        // Added last, so that the named nodes exist by the time OnStarted looks for them.
        root.Add<HeroSelectScene>();
    }

    /// <summary>One avatar a hero; the active one is chosen.</summary>
    public static void ShowHeroes(List<HeroAttrClone>? heroes)
    {
        // Without the list or the template there is nothing to copy the place from, so the call
        // does nothing.
        if (SceneObject.Find("hero_list") is not { } list || list.Child("skills_pic") is not { } template) return;
        int active = HeroDatabase.GetActiveHeroId(GameData.talvoId);
        foreach (var (i, hero) in (heroes ?? []).Index())
        {
            // Avatars stand Step apart from the template: with it at x 0, the second is at 350 and
            // the third at 700.
            var avatar = list.AddSprite(hero.id == 2 ? "ibtn_playeridle" : "ibtn_skill_6_pressed", template.Position.X + Step * i, template.Position.Y, 60, 60);
            avatar.Owner.Name = $"skill_pic_{i}";
            avatar.Owner.Scale = template.Scale;
            avatar.Owner.Add<HitBox>();
            var button = avatar.Owner.Add(new HeroSelectAvatarButton { attr = hero });
            // Shows the active hero as a click would. The sprite must exist by now, because
            // OnClick copies its name to hero_pic. If no id matches, nothing is chosen and
            // btn_select keeps no hero.
            if (hero.id == active) button.OnClick();
        }
        template.Destroy();
    }

    protected override void OnStarted()
    {
        AudioManager.GetInstance()?.PlayMainBg();
        ShowHeroes(HeroDatabase.GetAllUserHero(GameData.talvoId));
    }

    private static void Bind(UIButton button, string name, Action<HeroSelectButton> method)
    {
        button.Owner.Name = name;
        // Both buttons get the same component and differ in clickMethod only. The avatars hand a
        // hero to btn_select alone.
        button.Owner.Add(new HeroSelectButton { clickMethod = method });
    }
}
