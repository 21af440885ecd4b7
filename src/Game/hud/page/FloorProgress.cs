using Gorvath.Engine;

namespace Gorvath;

/// <summary>The floor and how far it is to the boss. Where a dungeon has no end, a sign says so in his place; the levels above show nothing.</summary>
public sealed class FloorProgress : Component
{
    public required Label floorLabel, wordLabel;
    public required SceneObject way, steps;
    public required Sprite fill, boss, endlessSprite;
    public required BattleProgressItem mark;

    /// <summary>The length of the whole way.</summary>
    public required float length;

    /// <summary>So far up reach the horns of the boss.</summary>
    private const float Horns = 7;

    private static readonly Color Step = Painter.Ink.WithAlpha(0.6f);

    private int shownLevel = -1, shownFloors;

    /// <summary>The rule that holds for the whole run; empty without one.</summary>
    public static string TellRuneWord() =>
        GameData.conquerBaseMap?.GetValueOrDefault(GameData.selectedConquer) is { } word ? HoverTip.Compose(word.name, word.detail) : "";

    protected override void OnStep()
    {
        bool isEndless = GameData.gameMode != GameMode.eNormal;
        int level = BackpackInit.hasTopBar ? GameData.GetCurrentLevel() : 0, floors = level > 0 && !isEndless ? GameData.GetGameMaxFloor() : 0;
        wordLabel.Text = level > 0 ? GameData.conquerBaseMap?.GetValueOrDefault(GameData.selectedConquer)?.name ?? "" : "";
        GameMacro.isWayShown = level > 0;
        if (level == shownLevel && floors == shownFloors) return;
        (shownLevel, shownFloors) = (level, floors);
        floorLabel.Text = $"{level}";
        floorLabel.Owner.Parent!.SetActive(level > 0); // with its heading
        way.SetActive(level > 0);
        foreach (var part in (Component[])[boss, mark]) part.Owner.SetActive(!isEndless);
        fill.FillAmount = 1; // the way goes on below a sign without end
        endlessSprite.Owner.SetActive(isEndless);
        steps.Clear();
        if (floors == 0) return;
        for (int floor = 1; floor < floors; floor++) steps.AddNode("step", 0, length * (0.5f - (float)floor / floors)).Add(new Shade(Step, 8.4f, 0.6f));
        float share = Math.Clamp((float)level / floors, 0, 1);
        fill.FillAmount = share;
        boss.SpriteName = GameData.sceneMode switch { SceneMode.eHell => "boss_hard_25", SceneMode.eNightmare => "boss_normal_20", _ => "boss_20" };
        mark.level = level;
        mark.ChangeToMark();
        mark.Owner.Position = mark.Owner.Position with { Y = MathF.Max(length * (0.5f - share), Horns - length / 2) };
    }
}
