namespace Engine;

/// <summary>Where a line of text may end: after spaces and hyphens, and between most signs of Chinese and Japanese.</summary>
internal static class LineBreaks
{
    private const string NeverFirst = "、。，．・：；？！゛゜ヽヾゝゞ々ー）］｝」』】〉》〕…‥ぁぃぅぇぉっゃゅょゎァィゥェォッャュョヮ";
    private const string NeverLast = "（［｛「『【〈《〔";
    private const char UnbreakableSpace = '\u00A0';

    public static bool IsAllowed(int before, int after)
    {
        if (before == UnbreakableSpace || after == UnbreakableSpace)
            return false;
        if (before is ' ' or '-' or '\u200B')
            return after is not (' ' or '-');
        if (after is < char.MaxValue and var next && NeverFirst.Contains((char)next) || before is < char.MaxValue and var last && NeverLast.Contains((char)last))
            return false;
        return IsIdeograph(before) || IsIdeograph(after);
    }

    private static bool IsIdeograph(int sign) => sign is >= 0x2E80 and < 0xA000 or >= 0xF900 and < 0xFB00 or >= 0xFF00 and < 0xFFF0 or >= 0x20000 and < 0x40000;
}
