namespace Gorvath.Benchmark;

/// <summary>What became of a run.</summary>
internal sealed record RunReport
{
    public int Seed { get; init; }

    /// <summary>From 1.</summary>
    public int Run { get; init; }
    public HeroType Hero { get; init; }
    public GameMode Mode { get; init; }
    public SceneMode Difficulty { get; init; }
    public int Floor { get; set; }
    public int Level { get; set; }
    public bool IsWon { get; set; }

    /// <summary>Who or what has killed him.</summary>
    public string Killer { get; set; } = "";
    public bool IsKillerRanged { get; set; }

    /// <summary>Something was bought for this run since the last one.</summary>
    public bool IsPrepared { get; init; }

    /// <summary>And it lasts: a perk or a hero.</summary>
    public bool IsRicher { get; init; }

    // When it began.
    public int Gold { get; init; }
    public int Stones { get; init; }
    public int Perks { get; init; }
    public int Heroes { get; init; }

    /// <summary>Gold that he has when it is over, and what he has spent on the way.</summary>
    public int Purse { get; set; }
    public int Spent { get; set; }

    /// <summary>The floor on which the first magic item came into his bag; 0 for none.</summary>
    public int MagicFloor { get; set; }

    public int Clicks { get; set; }

    /// <summary>Of game time.</summary>
    public float Minutes { get; set; }

    /// <summary>What went wrong, to be played again with the same seed.</summary>
    public List<string> Faults { get; init; } = [];
}
