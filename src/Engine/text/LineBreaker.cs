namespace Gorvath.Engine;

/// <summary>Where lines may end: at spaces, after hyphens, and between any two Chinese or Japanese characters.</summary>
internal static class LineBreaker
{
    private const string NeverFirst =
        "、。，．！？；：）］｝」』】〉》〕”’…—·～ー々ゝゞぁぃぅぇぉっゃゅょゎァィゥェォッャュョヮヵヶ％℃.,!?;:)]}%»";

    private const string NeverLast = "（［｛「『【〈《〔“‘([{«";

    // French sets a space before these, and a Russian line ends with its dash.
    private const string NeverFirstAfterSpace = "!?;:»—";

    /// <summary>Whether a line may end before this character, which is not the first.</summary>
    public static bool CanBreak(string text, int index)
    {
        char before = text[index - 1], after = text[index];
        if (after == ' ') return false;
        if (before == ' ') return !NeverFirstAfterSpace.Contains(after) && (index < 2 || text[index - 2] != '«');
        if (NeverFirst.Contains(after) || NeverLast.Contains(before)) return false;
        if (IsWide(before) || IsWide(after)) return true;
        return before == '—' || (before is '-' or '/' && index > 1 && char.IsLetter(text[index - 2]) && char.IsLetter(after));
    }

    private static bool IsWide(char one) => one is >= '\u2e80' and <= '\uffef';
}
