using System.Globalization;

namespace Gorvath.Engine;

/// <summary>Tells whether a file is as it was written. FNV-1a: any single wrong letter changes it.</summary>
internal static class ContentSum
{
    public static string Of(Stream content)
    {
        ulong sum = 0xcbf29ce484222325;
        Span<byte> part = stackalloc byte[8192];
        for (int length; (length = content.Read(part)) > 0;)
        {
            foreach (byte one in part[..length]) sum = (sum ^ one) * 0x100000001b3;
        }
        return sum.ToString("x16", CultureInfo.InvariantCulture);
    }

    public static string Of(byte[] content) => Of(new MemoryStream(content));
}
