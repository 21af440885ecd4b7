namespace Gorvath.Benchmark;

/// <summary>What a skill or a prop is good for.</summary>
internal enum Purpose
{
    /// <summary>Nothing that this player would miss.</summary>
    Never,

    /// <summary>For one monster that would cost much.</summary>
    Strike,

    /// <summary>For many at once.</summary>
    Storm,

    /// <summary>Before a hard fight, on himself.</summary>
    Ready,

    /// <summary>When he is hurt.</summary>
    Heal,

    /// <summary>When his mana is low.</summary>
    Mana,

    /// <summary>As soon as he can.</summary>
    Now,

    /// <summary>When the way out is locked and he has no key.</summary>
    Open,
}
