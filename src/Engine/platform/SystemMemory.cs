using System.Runtime.InteropServices;

namespace Gorvath.Engine;

/// <summary>Gives back what nobody needs. Pictures and sounds take blocks of some MB for a while, and a C library likes to keep them.</summary>
internal static unsafe class SystemMemory
{
    private const int OwnPagesFrom = -3; // an option of mallopt

    private static readonly nint Library = OperatingSystem.IsLinux() && NativeLibrary.TryLoad("libc.so.6", out nint c) ? c : 0;

    /// <summary>At the start: larger blocks go back as soon as they are free.</summary>
    public static void Prepare()
    {
        if (Find("mallopt") is var option && option != 0) ((delegate* unmanaged<int, int, int>)option)(OwnPagesFrom, 1 << 20);
    }

    /// <summary>
    /// Smaller blocks, too. It may take longer than a frame, so only while nothing moves. Our own objects stay out of it: to pack
    /// them stops the sound for a moment.
    /// </summary>
    public static void GiveBack()
    {
        if (Find("malloc_trim") is var trim && trim != 0) ((delegate* unmanaged<nuint, int>)trim)(0);
    }

    private static nint Find(string name) => Library != 0 && NativeLibrary.TryGetExport(Library, name, out nint found) ? found : 0;
}
