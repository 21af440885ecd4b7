using System.Diagnostics.CodeAnalysis;
using System.Reflection;
using Gorvath.Engine;

namespace Gorvath;

/// <summary>Small operations that everything uses.</summary>
public static partial class CommonUtils
{
    public static bool IsListValid<T>([NotNullWhen(true)] IReadOnlyCollection<T>? list) => list is { Count: > 0 };

    /// <summary>Appends what is not there yet, in its order.</summary>
    public static void UniqueInsert<T>(List<T> dest, IEnumerable<T> src)
    {
        foreach (var item in src)
        {
            if (!dest.Contains(item)) dest.Add(item);
        }
    }

    /// <summary>The roll behind everything: 0 never happens and draws nothing, 1 always happens.</summary>
    public static bool CheckRate(float rate) => rate != 0 && Chance.Rules.Fraction() <= rate;

    /// <summary>A number that was drawn already lies in the band: above its lower end, up to the upper one.</summary>
    public static bool CheckRate(float rate, float minRate, float maxRate) => minRate < rate && rate <= maxRate;

    public static void ClampMinimum2Int(ref int val, int min) => val = Math.Max(val, min);

    public static void ClampMinimum2Float(ref float val, float min) => val = MathF.Max(val, min);

    /// <summary>A limit of 0 or less is none.</summary>
    public static void ClampMaximum2Int(ref int val, int max)
    {
        if (max > 0 && val > max) val = max;
    }

    public static void ClampMaximum2Float(ref float val, float max)
    {
        if (max > 0 && val > max) val = max;
    }
}
