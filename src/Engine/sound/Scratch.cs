using System.Runtime.InteropServices;

namespace Gorvath.Engine;

/// <summary>Silent frames to work on. A tune takes 30 MB of them for a moment: they go back at once, not when the collector comes by.</summary>
internal sealed unsafe class Scratch(int frames) : IDisposable
{
    private readonly float* memory = (float*)NativeMemory.AllocZeroed(Size(frames));

    public Span<float> Frames => new(memory, frames * 2);

    public void Dispose() => NativeMemory.Free(memory);

    /// <summary>
    /// In bytes. Blocks of some MB would stay with the heap when they are freed, 100 MB after some tunes. Those above 32
    /// are pages of their own, of which only the ones that are written to exist.
    /// </summary>
    private static nuint Size(int frames)
    {
        const int large = 1 << 20, own = 33 << 20;
        int size = frames * 2 * sizeof(float);
        return (nuint)(size is > large and < own ? own : size);
    }
}
