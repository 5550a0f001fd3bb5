/*
 * Shows one page of sample lines, each putting a different demand on the text system: several
 * scripts, markup, an outline, shrinking to fit, literal tags and small print. Build makes the two
 * fonts, stacks the lines in a column and yields a single camera node whose page covers the
 * screen. Line gives each label its outline colour and a box of fixed size.
 */
using Zorvel.Content.Ui;

namespace Zorvel.Content.Showcases;

/// <summary>The faces, languages and markup of the game's texts.</summary>
public sealed class TextShowcase : Showcase
{
    private static readonly Color Plum = Color.Hex(Kit.Plum);

    public override IReadOnlyList<string> Drawings => [];

    public override IEnumerable<Node> Build(World world)
    {
        var display = world.Fonts.Display("Display", "ui/glyphs.json");
        var text = world.Fonts.Text(FontWeight.SemiBold);
        // Steps in for characters the text font lacks. It is added to this font only, not to the
        // display font, whose second line also has Japanese in it.
        text.Fallbacks = [world.Fonts.System("Japanese", "ja", '日', FontWeight.Bold)];
        var page = new RectNode("Texts")
        {
            new Canvas(),
            new ColumnGroup { ChildAlignment = Anchor.Top, Spacing = 30, Padding = new(40, 120, 40, 40) },
            Line(new Label(display) { Text = "STAGE 12 – x2!", Size = 130, Dances = true }, 180),
            Line(new Label(display) { Text = "<#FFE04F>Рівень 7</color> レベル 7", Size = 90 }, 140),
            Line(new Label(text) { Text = "To arms, AV crew! 1.7K coins, 100% yours", Size = 44 }, 70),
            Line(new Label(text) { Text = "Не зупиняйся, бабусю! Ґудзик, їжак, ёлка", Size = 44 }, 70),
            Line(new Label(text) { Text = "勇敢なチームがブロックの塔を転がす。名前はまだ無い。どこで生れたかとんと見当がつかぬ。", Size = 44 }, 170),
            Line(new Label(text) { Text = "한국어 简体中文 繁體中文", Size = 44 }, 70),
            Line(new Label(text) { Text = "Hold <color=orange>FIRE</color>, <#E97676>never</color> <size=150%>stop</size>, <uppercase>ever</uppercase>", Size = 44 }, 90),
            Line(new Label(text) { Text = "Outlined, so that it can be read on anything", Size = 44, Look = new GlyphLook(0.09f, 0.04f) }, 70),
            Line(new Label(text) { Text = "This one was far too long for its line, so it became smaller until all of it fitted in", Size = 60, SmallestSize = 10, Wraps = false }, 60),
            Line(new Label(text) { Text = "<b>Typed text</b> shows its markup: <color=red>", Size = 36, IsLiteral = true }, 60),
            Line(new Label(text) { Text = "Small print, as small as it gets: 0123456789", Size = 24 }, 40),
        };
        yield return new Node("Camera") { new CameraView { Background = Color.Hex("6B8FB5") }, page.Covering(world.Screen) };
    }

    /// <summary>
    /// The caller picks the height to suit the text: at size 44 a single line gets 70, while the
    /// long Japanese one gets 170 to leave room for wrapping within the width of 1000.
    /// </summary>
    private static RectNode Line(Label label, float height)
    {
        label.OutlineColor = Plum;
        return new RectNode("Line") { label }.Sized(1000, height);
    }
}
