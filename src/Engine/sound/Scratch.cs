using System.Runtime.InteropServices;

namespace Gorvath.Engine;

/// <summary>Silent frames to work on. A tune takes 30 MB of them for a moment: they go back at once, not when the collector comes by.</summary>
internal sealed unsafe class Scratch(int frames) : IDisposable
{
    private readonly float* memory = (float*)NativeMemory.AllocZeroed((nuint)frames * 2, sizeof(float));

    public Span<float> Frames => new(memory, frames * 2);

    public void Dispose() => NativeMemory.Free(memory);
}
