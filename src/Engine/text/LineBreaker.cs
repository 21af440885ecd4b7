namespace Gorvath.Engine;

/// <summary>Where lines may end: at spaces, after hyphens, and between any two Chinese or Japanese characters.</summary>
internal static class LineBreaker
{
    private const string NeverFirst =
        "、。，．！？；：）］｝」』】〉》〕”’…—·～ー々ゝゞぁぃぅぇぉっゃゅょゎァィゥェォッャュョヮヵヶ％℃.,!?;:)]}%»";

    private const string NeverLast = "（［｛「『【〈《〔“‘([{«";

    private const string Stops = "、。，；：！？…\u3000";

    // French sets a space before these, and a Russian line ends with its dash.
    private const string NeverFirstAfterSpace = "!?;:»—";

    /// <summary>A space that holds two words together.</summary>
    private const char Joint = '\u00a0';

    /// <summary>Whether a line may end before this character, which is not the first.</summary>
    public static bool CanBreak(string text, int index)
    {
        char before = text[index - 1], after = text[index];
        if (IsSpace(after) || before == Joint || after == Joint) return false;
        if (before == ' ') return !NeverFirstAfterSpace.Contains(after) && (index < 2 || text[index - 2] != '«');
        if (NeverFirst.Contains(after) || NeverLast.Contains(before)) return false;
        if (IsWide(before) || IsWide(after)) return true;
        return before == '—' || (before is '-' or '/' && index > 1 && char.IsLetter(text[index - 2]) && char.IsLetter(after));
    }

    /// <summary>A Chinese or Japanese line ends best behind a comma or a full stop.</summary>
    public static bool IsAfterStop(string text, int index) => Stops.Contains(text[index - 1]) && CanBreak(text, index);

    /// <summary>Else it ends where a word follows the ending of the one before: Japanese kana, or the Chinese 的 and 了.</summary>
    public static bool IsPhraseEnd(string text, int index)
    {
        char before = text[index - 1], after = text[index];
        bool isEnding = before switch
        {
            '的' or '了' => after != '话',
            'お' or 'ご' => false, // polite beginnings
            _ => IsHiragana(before),
        };
        return isEnding && !IsHiragana(after) && CanBreak(text, index);
    }

    /// <summary>The narrow one or the one between Japanese sentences.</summary>
    public static bool IsSpace(char one) => one is ' ' or '\u3000';

    private static bool IsWide(char one) => one is >= '\u2e80' and <= '\uffef';

    private static bool IsHiragana(char one) => one is >= '\u3041' and <= '\u309f';
}
