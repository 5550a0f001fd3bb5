/*
 * Reads a text as a stream of runes, taking tags out on the way and keeping the colour, size and
 * capitals they set. Start comes first for each text; then each successful MoveNext leaves one
 * rune in Sign, while Tint and Size tell what holds for it. MoveNext hands a '<' to TakeTag, which
 * steps over the tag only if Apply accepts it. Colours and sizes nest on stacks, capitals on a
 * counter. TextLines walks all its texts with one instance; Strip makes its own.
 */
using System.Globalization;
using System.Text;

namespace Engine;

/// <summary>Walks through a text sign by sign and follows its markup; what is no known tag is text.</summary>
internal sealed class TextMarkup
{
    /// <summary>
    /// The '&gt;' is looked for among this many characters after the '&lt;', so a tag holds at most
    /// 39 between its brackets.
    /// </summary>
    private const int LongestTag = 40;

    private static readonly Dictionary<string, Color> Names = new(StringComparer.OrdinalIgnoreCase)
    {
        ["black"] = Color.Black, ["white"] = Color.White, ["grey"] = Color.Hex("808080"), ["gray"] = Color.Hex("808080"),
        ["red"] = Color.Hex("FF0000"), ["green"] = Color.Hex("008000"), ["blue"] = Color.Hex("0000FF"),
        ["yellow"] = Color.Hex("FFEB04"), ["orange"] = Color.Hex("FFA500"), ["purple"] = Color.Hex("A020F0"),
    };

    private readonly Stack<Color> _colors = [];
    private readonly Stack<float> _sizes = [];
    private string _text = "";
    private bool _isLiteral;
    private float _baseSize;
    /// <summary>
    /// Index of the first char not yet read. The property Next shows it raw, so that may be the
    /// '&lt;' of a tag.
    /// </summary>
    private int _next;
    private int _upperCase;

    public Rune Sign { get; private set; }

    /// <summary>What stands right behind the sign; 0 at the end.</summary>
    public char Next => _next < _text.Length ? _text[_next] : '\0';

    /// <summary>None where the text has its own colour.</summary>
    public Color? Tint => _colors.TryPeek(out var color) ? color : null;

    public float Size => _sizes.TryPeek(out var size) ? size : _baseSize;

    public static string Strip(string text)
    {
        var markup = new TextMarkup();
        var plain = new StringBuilder(text.Length);
        markup.Start(text, isLiteral: false, size: 1);
        while (markup.MoveNext())
            plain.Append(markup.Sign.ToString());
        return plain.ToString();
    }

    public void Start(string text, bool isLiteral, float size)
    {
        (_text, _isLiteral, _baseSize, _next, _upperCase) = (text, isLiteral, size, 0, 0);
        // Tags left open in the text before would otherwise still hold in this one.
        _colors.Clear();
        _sizes.Clear();
    }

    public bool MoveNext()
    {
        while (_next < _text.Length)
        {
            if (!_isLiteral && _text[_next] == '<' && TakeTag())
                continue;
            // Half a surrogate pair does not decode; it becomes U+FFFD, and length still counts
            // it, so the loop moves on.
            if (Rune.DecodeFromUtf16(_text.AsSpan(_next), out var sign, out var length) != System.Buffers.OperationStatus.Done)
                sign = Rune.ReplacementChar;
            _next += length;
            // Tabs and carriage returns vanish here, so "\r\n" gives a single '\n'.
            if (Rune.IsControl(sign) && sign.Value != '\n')
                continue;
            Sign = _upperCase > 0 ? Rune.ToUpperInvariant(sign) : sign;
            return true;
        }
        return false;
    }

    private bool TakeTag()
    {
        var rest = _text.AsSpan(_next + 1);
        var length = rest[..Math.Min(rest.Length, LongestTag)].IndexOf('>');
        if (length < 0 || !Apply(rest[..length]))
            return false;
        // The length leaves out both brackets: for "<size=20>" it is 7, and _next moves on by 9.
        _next += length + 2;
        return true;
    }

    private bool Apply(ReadOnlySpan<char> tag)
    {
        // Tags must match in case, though colour names need not: "<color=RED>" works,
        // "<Color=red>" stays text.
        switch (tag)
        {
            case "/color":
                _colors.TryPop(out _);
                return true;
            case "/size":
                _sizes.TryPop(out _);
                return true;
            case "uppercase":
                _upperCase++;
                return true;
            case "/uppercase":
                // Held at 0, so a stray closing tag does not use up a later opening one.
                _upperCase = Math.Max(0, _upperCase - 1);
                return true;
            case ['#', ..]:
                return ApplyColor(tag);
            case ['c', 'o', 'l', 'o', 'r', '=', .. var color]:
                return ApplyColor(color.Trim('"'));
            case ['s', 'i', 'z', 'e', '=', .. var size]:
                return ApplySize(size.Trim('"'));
            default:
                return false;
        }
    }

    private bool ApplyColor(ReadOnlySpan<char> value)
    {
        var text = value.ToString();
        if (!(text.StartsWith('#') ? Color.TryHex(text, out var color) : Names.TryGetValue(text, out color)))
            return false;
        _colors.Push(color);
        return true;
    }

    private bool ApplySize(ReadOnlySpan<char> value)
    {
        var isPart = value.EndsWith("%");
        // A sign, space or exponent is refused, so "<size=-5>" stays in the text.
        if (!float.TryParse(value.TrimEnd('%'), NumberStyles.AllowDecimalPoint, CultureInfo.InvariantCulture, out var size))
            return false;
        // A percentage counts from the base size, not the enclosing tag: with a base of 20, "50%"
        // inside "<size=40>" gives 10.
        _sizes.Push(isPart ? _baseSize * size / 100 : size);
        return true;
    }
}
