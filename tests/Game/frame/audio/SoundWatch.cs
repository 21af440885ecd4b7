using Gorvath.Engine;

namespace Gorvath.Tests;

/// <summary>Counts, over whole runs, what is seen of deaths, wounds and shots, and the clips that go with them.</summary>
internal sealed class SoundWatch : Component
{
    private static readonly Dictionary<string, string> Clips = new()
    {
        ["monster_dead"] = "monster_dead", ["hit_hero"] = "hero_hurt", ["hit_lighting_hero"] = "fx_spark", ["hit_lighting_guai"] = "fx_spark",
        ["arrow_ani"] = "fx_arrow", ["axe_ani"] = "fx_wind", ["bangchui_ani"] = "fx_wind", ["fireball_ani"] = "fx_fire", ["hit_ice_guai"] = "fx_ice",
    };

    private readonly Dictionary<string, int> seen = [], heard = [];
    private HashSet<SceneObject> known = [];

    /// <summary>What was seen more often than it was heard.</summary>
    public IEnumerable<string> Silent => seen.Where(one => heard.GetValueOrDefault(one.Key) < one.Value).Select(static one => one.Key);

    public override string ToString() => string.Join(", ", seen.Select(one => $"{one.Key} seen {one.Value} heard {heard.GetValueOrDefault(one.Key)}"));

    protected override void OnStep()
    {
        HashSet<SceneObject> now = [];
        foreach (var root in World.Roots)
        {
            if (root.Name.StartsWith("Audio:", StringComparison.Ordinal)) Count(heard, root, root.Name[6..]);
            else
            {
                foreach (var effect in root.All<FxWorkBase>()) Look(effect.Owner);
                foreach (var effect in root.All<FxReaper>()) Look(effect.Owner);
            }
        }
        known = now;

        void Look(SceneObject effect)
        {
            if (Clips.TryGetValue(effect.Name, out string? clip)) Count(seen, effect, clip);
        }

        void Count(Dictionary<string, int> counts, SceneObject one, string clip)
        {
            if (now.Add(one) && !known.Contains(one)) counts[clip] = counts.GetValueOrDefault(clip) + 1;
        }
    }
}
