using System.Globalization;
using Gorvath.Engine;

namespace Gorvath.Tests;

/// <summary>The test library as a program of its own, for tests that kill it.</summary>
internal static class Program
{
    private static void Main(string[] args)
    {
        Storage.Folder = args[0];
        if (args.Length > 1) PlayingLoop.Run(int.Parse(args[1], CultureInfo.InvariantCulture));
        else SavingLoop.Run();
    }
}
