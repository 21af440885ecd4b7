/*
 * Checks DesCipher against a widely used DES example, and then takes texts there and back.
 */
using System.Text;

namespace Gorvath.Tests;

public sealed class DesCipherTests
{
    private static readonly byte[] Key = Convert.FromHexString("133457799BBCDFF1");

    /// <summary>
    /// Only the first 16 hex digits, one block of 8 bytes, are compared, because padding follows.
    /// </summary>
    [Fact]
    public void The_known_block_gives_the_known_result() => Assert.Equal("85E813540F0AB405",
        Convert.ToHexString(DesCipher.Encrypt(Convert.FromHexString("0123456789ABCDEF"), Key, new byte[8]))[..16]);

    /// <summary>
    /// Padding is always added: 8 bytes become 16, and 30 become 32.
    /// </summary>
    [Theory]
    [InlineData("", 8)]
    [InlineData("8 bytes!", 16)]
    [InlineData("金币 and more than one block", 32)]
    public void Every_text_comes_back(string text, int length)
    {
        byte[] plain = Encoding.UTF8.GetBytes(text), scrambled = DesCipher.Encrypt(plain, Key, Key);
        Assert.Equal(length, scrambled.Length);
        Assert.Equal(plain, DesCipher.Decrypt(scrambled, Key, Key));
        Assert.Throws<InvalidDataException>(() => DesCipher.Decrypt(scrambled.AsSpan(0, length - 1), Key, Key));
    }
}
