using System.Numerics;
using System.Text;

namespace Engine.Tests.Text;

public sealed class TextLayoutTests : IDisposable
{
    private readonly World _world = new(new WorldOptions { Content = typeof(TextLayoutTests).Assembly });

    public void Dispose() => _world.Dispose();

    [Theory]
    [InlineData("plain & simple", "plain & simple")]
    [InlineData("<color=red>hot</color> cold", "{#FF0000}hot{} cold")]
    [InlineData("<color=#00FF00>a<#E97676>b</color>c</color>d", "{#00FF00}a{#E97676}b{#00FF00}c{}d")]
    [InlineData("a<size=125%>b</size><size=50>c</size>d", "a{25}b{50}c{}d")]
    [InlineData("<uppercase>über</uppercase> all", "ÜBER all")]
    [InlineData("3 < 5 > 2, <b>, <color=nope>, <", "3 < 5 > 2, <b>, <color=nope>, <")]
    [InlineData("</color></size></uppercase>x", "x")]
    [InlineData("one\r\ntwo", "one\ntwo")]
    public void Markup_changes_what_it_encloses(string text, string expected) => Assert.Equal(expected, Describe(text, isLiteral: false));

    [Fact]
    public void Literal_text_shows_its_markup() => Assert.Equal("<color=red>x</color>", Describe("<color=red>x</color>", isLiteral: true));

    [Fact]
    public void Lines_break_between_words_and_between_ideographs()
    {
        var text = Layout("one two three four", new Bounds(0, 0, 160, 200));
        Assert.Equal(3, text.LineCount);
        Assert.All(text.Quads.ToArray(), quad => Assert.InRange(quad.Area.Right, 0, 162));

        text.Text = "吾輩は猫である。名前はまだ無い。";
        Assert.Equal(4, text.LineCount);
    }

    [Fact]
    public void Lines_in_the_middle_are_of_like_length()
    {
        var text = Layout("one two three four five", new Bounds(0, 0, 350, 200));
        var (lines, width) = (text.LineCount, text.TextSize.X);

        text.Alignment = new Vector2(0.5f);

        Assert.Equal(lines, text.LineCount);
        Assert.InRange(text.TextSize.X, 1, width * 0.8f);
    }

    [Theory]
    [InlineData("one two <size=200%>three</size> four five <size=200%>six</size>")]
    [InlineData("extraordinarily victory! one two 吾輩は猫である。 re-roll")]
    [InlineData("a <size=150%>BIG</size> victory! victory! <size=150%>BIG</size> one")]
    public void Text_in_the_middle_gets_no_higher_by_it(string markup)
    {
        for (var width = 60; width < 700; width++)
        {
            var text = Layout(markup, new Bounds(0, 0, width, 200));
            var height = text.TextSize.Y;

            text.Alignment = new Vector2(0.5f);

            Assert.InRange(text.TextSize.Y, 1, height + 0.1f);
        }
    }

    [Fact]
    public void Text_keeps_to_the_point_it_is_aligned_to()
    {
        var text = Layout("HHH", new Bounds(-100, -50, 200, 100));
        text.Alignment = new Vector2(0.5f);

        var ink = text.Quads.ToArray().Select(quad => quad.Area).Aggregate((all, area) => all.Union(area));

        Assert.InRange(ink.Center.X, -1, 1);
        Assert.InRange(ink.Center.Y, -1, 1);
    }

    [Fact]
    public void A_long_text_shrinks_until_it_fits()
    {
        var text = Layout("A text that is far too long for so small an area", new Bounds(0, 0, 200, 60));
        text.SmallestSize = 8;

        Assert.InRange(text.FittedSize, 8, 30);
        Assert.InRange(text.TextSize.X, 1, 200);
        Assert.InRange(text.TextSize.Y, 1, 60);
    }

    [Theory]
    [InlineData("word ")]
    [InlineData("W")]
    [InlineData("a\n")]
    public void A_text_that_cannot_shrink_enough_is_abridged(string piece)
    {
        var text = Layout(string.Concat(Enumerable.Repeat(piece, 100)), new Bounds(0, 0, 200, 60));
        (text.SmallestSize, text.Abridges) = (20, true);

        Assert.Equal((20, 2), (text.FittedSize, text.LineCount));
    }

    [Fact]
    public void Typing_shows_signs_one_by_one_and_counts_no_markup()
    {
        var text = Layout("<color=red>ab</color> cd\ne", new Bounds(0, 0, 500, 200));
        Assert.Equal(7, text.Length);

        var shown = Enumerable.Range(0, text.Length + 1).Select(count =>
        {
            text.VisibleCharacters = count;
            return text.Quads.Length;
        });
        Assert.Equal([0, 1, 2, 2, 3, 4, 4, 5], shown);
    }

    [Fact]
    public void A_changed_list_of_fallback_fonts_shows_at_once()
    {
        var display = _world.Fonts.Display("Display", "ui/glyphs.json");
        var text = new TextLayout(_world.Fonts.Text()) { Text = "Ab" };
        var before = text.TextSize.X;

        text.Font = display;
        Assert.NotEqual(before, text.TextSize.X);

        text.Text = "Aω";
        var withBoldOmega = text.TextSize.X;
        display.Fallbacks = [_world.Fonts.Text(FontWeight.Thin)];
        Assert.NotEqual(withBoldOmega, text.TextSize.X);
    }

    public static TheoryData<string> Languages =>
        [.. typeof(TextLayoutTests).Assembly.GetManifestResourceNames().Where(name => name.StartsWith("Texts/"))];

    [Theory]
    [MemberData(nameof(Languages))]
    public void No_language_shows_empty_boxes(string texts)
    {
        using var reader = new StreamReader(typeof(TextLayoutTests).Assembly.GetManifestResourceStream(texts)!);
        var signs = reader.ReadToEnd().EnumerateRunes().Distinct().Where(sign => !Rune.IsControl(sign));
        var font = _world.Fonts.Text(FontWeight.Bold);

        Assert.DoesNotContain(signs, sign => font.Find(sign.Value).Number == font.Missing.Number);
    }

    [Fact]
    public void Neither_a_still_text_nor_a_changing_number_allocates()
    {
        var numbers = Enumerable.Range(100, 100).Select(number => number.ToString()).ToArray();
        var text = Layout("", new Bounds(0, 0, 300, 50));
        ShowAll();

        Assert.Equal(0, Garbage.Of(ShowAll));

        void ShowAll()
        {
            foreach (var number in numbers)
            {
                text.Text = number;
                for (var frame = 0; frame < 3; frame++)
                    Assert.True(text.Quads.Length == 3);
            }
        }
    }

    private TextLayout Layout(string text, Bounds area) => new(_world.Fonts.Text()) { Text = text, Area = area, Size = 36 };

    /// <summary>Writes each change of colour or size as {…} before the sign where it begins.</summary>
    private static string Describe(string text, bool isLiteral)
    {
        var result = new StringBuilder();
        var markup = new TextMarkup();
        var last = "";
        markup.Start(text, isLiteral, 20);
        while (markup.MoveNext())
        {
            var style = markup.Tint is { } color ? $"#{(int)(color.R * 255):X2}{(int)(color.G * 255):X2}{(int)(color.B * 255):X2}" : "";
            style += markup.Size == 20 ? "" : $"{markup.Size}";
            if (style != last)
                result.Append('{').Append(last = style).Append('}');
            result.Append(markup.Sign);
        }
        return result.ToString();
    }
}
