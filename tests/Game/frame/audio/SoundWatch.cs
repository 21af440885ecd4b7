using Gorvath.Engine;

namespace Gorvath.Tests;

/// <summary>Listens to whole runs: each blow, wound, death and shot that is seen, and each click on the board, must be heard at its moment.</summary>
internal sealed class SoundWatch : Component
{
    /// <summary>Seconds between what is seen and what is heard, either way. A prop that strikes was heard when it was used.</summary>
    private const double Moment = 0.15, SinceProp = 0.8;

    /// <summary>More equal clips are not begun in one frame.</summary>
    private const int MostAtOnce = 4;

    private static readonly string[] Blow = ["hit_g", "hit_c", "hit_m", "m_breakshield"];

    /// <summary>What ends a flight that an earlier click began answers no click.</summary>
    private static readonly string[] Landings = ["fx_soul", "fx_coin", "fx_heal"];

    private static readonly Dictionary<string, string[]> Clips = new()
    {
        ["hit_normal_single"] = Blow, ["hit_normal_double"] = Blow, ["hit_critical"] = Blow,
        ["hit_fm_fire_guai"] = Blow, ["hit_fm_ice_guai"] = Blow, ["hit_fm_lighting_guai"] = Blow,
        ["hit_font_miss"] = ["hit_miss", "player_miss"], ["hit_font_block"] = ["block"], ["hit_font_IMMUNE"] = ["hit_miss", "player_miss"],
        ["monster_dead"] = ["monster_dead"], ["hit_hero"] = ["hero_hurt"], ["hit_lighting_hero"] = ["fx_spark"], ["hit_lighting_guai"] = ["fx_spark"],
        ["arrow_ani"] = ["fx_arrow"], ["axe_ani"] = ["fx_wind"], ["bangchui_ani"] = ["fx_wind"], ["fireball_ani"] = ["fx_fire"], ["hit_ice_guai"] = ["fx_ice"],
    };

    private readonly List<(string Name, double At, string[]? Clips)> seen = [];
    private readonly List<(string Clip, double At)> heard = [];
    private readonly Dictionary<string, int> counts = [];
    private HashSet<SceneObject> known = [];

    /// <summary>What was seen or clicked, and not heard.</summary>
    public List<string> Silent { get; } = [];

    public override string ToString() => string.Join(", ", counts.Select(static one => $"{one.Key} {one.Value}"));

    /// <summary>A click on something on the board. What is spent, and what only lies there, has no answer.</summary>
    public void Click(SceneObject target)
    {
        if (target.Get<GridBase>() is not { } thing) return;
        if (thing is not (TrapBase or TerrainItem or AuxiliaryBase { isUsed: true } or GodGrid { used: true })) See("click on " + thing.GetType().Name, null);
    }

    protected override void OnStep()
    {
        HashSet<SceneObject> now = [];
        foreach (var root in World.Roots)
        {
            if (root.Name.StartsWith("Audio:", StringComparison.Ordinal))
            {
                if (now.Add(root) && !known.Contains(root)) heard.Add((root.Name[6..], Clock.Time));
            }
            else
            {
                foreach (var effect in root.All<FxWorkBase>()) Look(effect.Owner);
                foreach (var effect in root.All<FxReaper>()) Look(effect.Owner);
            }
        }
        known = now;
        foreach (var one in seen.FindAll(static one => one.At < Clock.Time - Moment))
        {
            seen.Remove(one);
            if (Hear(one.At, one.Clips)) continue;
            string others = string.Join(' ', heard.Select(sound => $"{sound.Clip} {sound.At - one.At:0.00}"));
            Silent.Add($"{one.Name} at {one.At:0.00} among {others}");
        }
        heard.RemoveAll(static sound => sound.At < Clock.Time - 2 * SinceProp);

        void Look(SceneObject effect)
        {
            if (Clips.TryGetValue(effect.Name, out string[]? clips) && now.Add(effect) && !known.Contains(effect)) See(effect.Name, clips);
        }
    }

    private void See(string name, string[]? clips)
    {
        counts[name] = counts.GetValueOrDefault(name) + 1;
        if (seen.Count(one => one.Clips == clips && one.At == Clock.Time) < MostAtOnce) seen.Add((name, Clock.Time, clips));
    }

    /// <summary>Each clip stands for one thing that was seen; a click may be answered by any, or by a question.</summary>
    private bool Hear(double at, string[]? clips)
    {
        if (clips is null) return CommonTooltipPanelBase.currentPanel != null || heard.Exists(sound => IsNear(sound.At) && !Landings.Contains(sound.Clip));
        int found = heard.FindIndex(sound => IsNear(sound.At) && clips.Contains(sound.Clip));
        if (found >= 0) heard.RemoveAt(found);
        return found >= 0 || clips == Blow && heard.Exists(sound => sound.At > at - SinceProp && sound.Clip.StartsWith("prop_", StringComparison.Ordinal));

        bool IsNear(double moment) => Math.Abs(moment - at) < Moment;
    }
}
