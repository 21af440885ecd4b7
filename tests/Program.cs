using Gorvath.Engine;

namespace Gorvath.Tests;

/// <summary>The test library as a program of its own, for <see cref="KilledWhileSavingTests"/>.</summary>
internal static class Program
{
    private static void Main(string[] args)
    {
        Storage.Folder = args[0];
        SavingLoop.Run();
    }
}
