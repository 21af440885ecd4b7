namespace Gorvath.Engine;

/// <summary>Numbers of any width, one after the other.</summary>
internal sealed class BitWriter
{
    private byte[] bytes = new byte[1 << 14];
    private int length;
    private ulong open; // the last bits, not yet a byte
    private int width;

    /// <param name="count">At most 32 bits.</param>
    public void Write(uint value, int count)
    {
        open = open << count | value;
        width += count;
        for (; width >= 8; width -= 8)
        {
            if (length == bytes.Length) Array.Resize(ref bytes, length * 2);
            bytes[length++] = (byte)(open >> width - 8);
        }
    }

    /// <summary>Small numbers take few bits: the lowest stand as they are, and so many zeros before them as the rest counts.</summary>
    public void WriteRice(uint value, int low)
    {
        uint high = value >> low;
        for (; high >= 24; high -= 24) Write(0, 24);
        Write(1, (int)high + 1);
        Write(value & (1u << low) - 1, low);
    }

    /// <summary>What has been written; then begins anew.</summary>
    public byte[] Take()
    {
        Write(0, 7);
        byte[] taken = new byte[length + BitReader.Beyond];
        bytes.AsSpan(0, length).CopyTo(taken);
        length = width = 0;
        return taken;
    }
}
