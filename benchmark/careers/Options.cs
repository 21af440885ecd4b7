using System.Globalization;

namespace Gorvath.Benchmark;

/// <summary>What to play, given as <c>name=value</c>.</summary>
internal sealed record Options
{
    /// <summary>Players, each with a profile of his own.</summary>
    public int Careers { get; init; } = 4;

    /// <summary>Runs of each.</summary>
    public int Runs { get; init; } = 60;

    /// <summary>Of the first career; the others count on.</summary>
    public int Seed { get; init; } = 1;

    public GameMode Mode { get; init; } = GameMode.eNormal;
    public SceneMode Difficulty { get; init; } = SceneMode.eNormal;

    /// <summary><c>eUnknow</c> takes turns among those who are free.</summary>
    public HeroType Hero { get; init; }

    /// <summary>Levels of perks that he begins with, the cheapest first.</summary>
    public int Perks { get; init; }

    /// <summary>Every hero is free, also those who are sold or earned.</summary>
    public bool HasAllHeroes { get; init; }

    /// <summary>Clicks at random in each run. With any, mode, difficulty and hero change from run to run.</summary>
    public int Silly { get; init; }

    /// <summary>Careers at a time.</summary>
    public int Processes { get; init; } = 2;

    /// <summary>Prints each run.</summary>
    public bool Tells { get; init; }

    /// <summary>A folder for a picture of each fault.</summary>
    public string Pictures { get; init; } = "";

    public static Options Read(IEnumerable<string> words, Options defaults)
    {
        var options = defaults;
        foreach (string word in words)
        {
            string[] parts = word.Split('=');
            string value = parts.Length == 2 ? parts[1] : throw new ArgumentException($"'{word}' is not name=value");
            options = parts[0] switch
            {
                "careers" => options with { Careers = Number(value) },
                "runs" => options with { Runs = Number(value) },
                "seed" => options with { Seed = Number(value) },
                "mode" => options with { Mode = Member<GameMode>(value) },
                "difficulty" => options with { Difficulty = Member<SceneMode>(value) },
                "hero" => options with { Hero = Member<HeroType>(value) },
                "perks" => options with { Perks = value == "all" ? int.MaxValue : Number(value) },
                "heroes" => options with { HasAllHeroes = value == "all" },
                "silly" => options with { Silly = Number(value) },
                "processes" => options with { Processes = Number(value) },
                "pictures" => options with { Pictures = value },
                "tell" => options with { Tells = Number(value) > 0 },
                _ => throw new ArgumentException($"There is no option '{parts[0]}': "
                    + "careers, runs, seed, mode, difficulty, hero, heroes, perks, silly, processes, tell, pictures"),
            };
        }
        return options;
    }

    /// <summary>For a process that plays one of the careers.</summary>
    public string[] ToWords(int seed) =>
    [
        $"runs={Runs}", $"seed={seed}", $"mode={Mode}", $"difficulty={Difficulty}", $"hero={Hero}", $"perks={Perks}",
        $"heroes={(HasAllHeroes ? "all" : "")}", $"silly={Silly}", $"pictures={Pictures}",
    ];

    private static int Number(string value) => int.Parse(value, CultureInfo.InvariantCulture);

    /// <summary>With or without the small e before it.</summary>
    private static T Member<T>(string value) where T : struct, Enum => Enum.TryParse(value, true, out T member) ? member : Enum.Parse<T>("e" + value, true);
}
