using System.Text;

namespace Gorvath;

public static partial class CommonUtils
{
    /// <summary>The same for all data of the game: saves of another vector can't be read.</summary>
    private static readonly byte[] Keys = [0x47, 0x6f, 0x72, 0x76, 0x61, 0x74, 0x68, 0x21];

    /// <summary>Damaged data is rarely a text: it must not pass for one with odd signs.</summary>
    private static readonly UTF8Encoding Strict = new(false, throwOnInvalidBytes: true);

    /// <summary>A run is scrambled for the preferences, and read from there at once for the profile.</summary>
    private static (string Plain, string Scrambled) last = ("", "");

    /// <summary>Scrambles a text; the same text always gives the same result.</summary>
    public static string EncryptData(string encryptString)
    {
        string scrambled = Convert.ToBase64String(EncryptData(Encoding.UTF8.GetBytes(encryptString)));
        last = (encryptString, scrambled);
        return scrambled;
    }

    public static byte[] EncryptData(byte[] plain) => DesCipher.Encrypt(plain, ScrambleKey, Keys);

    /// <summary>Anything but the text of <see cref="EncryptData(string)"/> under the same key is an error.</summary>
    public static string DecryptData(string decryptString) => decryptString == last.Scrambled && decryptString != ""
        ? last.Plain
        : Strict.GetString(DecryptData(Convert.FromBase64String(decryptString)));

    public static byte[] DecryptData(byte[] inputByteArray) => DesCipher.Decrypt(inputByteArray, ScrambleKey, Keys);

    private static byte[] ScrambleKey => Encoding.UTF8.GetBytes(
        GameData.configMap?.GetValueOrDefault("encrypt_pwd") ?? throw new InvalidOperationException("the settings hold no \"encrypt_pwd\""));
}
