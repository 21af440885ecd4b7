using System.Diagnostics.CodeAnalysis;

namespace Gorvath.Engine;

public static class MortalExtensions
{
    /// <summary>The one test for "none": neither missing nor gone.</summary>
    public static bool Exists([NotNullWhen(true)] this IMortal? mortal) => mortal is { IsGone: false };

    /// <summary>The object itself, or null when it is gone, so that <c>?.</c> and <c>??</c> work on old references.</summary>
    public static T? OrNone<T>(this T? mortal) where T : class, IMortal => mortal.Exists() ? mortal : null;
}
