using System.Numerics;
using Zorvel.Content.Loading;

namespace Zorvel.Content.Ui;

public sealed partial class Kit
{
    private const int Rays = 14;

    /// <summary>Dims the game and lets warm light shine behind something great.</summary>
    /// <param name="height">How far above the middle of the screen the light stands.</param>
    public RectNode Glory(float height) => new RectNode("Glory")
    {
        new PlainArea { Color = Color.Hex("#2B1F6BE0") },
        RayWheel("8E74FF", 0.5f, 1700, 3).At(0, height),
        new RectNode("Blaze") { new Image { Sprite = world.Drawings["effects/blaze"].Whole, IsRayCastTarget = false } }.Sized(1500, 1500).At(0, height),
        RayWheel("FFF0A8", 0.75f, 860, -4).At(0, height),
    }.Filling();

    /// <summary>A large ribbon over a whole screen.</summary>
    public RectNode Banner(out Label label) =>
        new RectNode("Banner") { Frame("title", 1.4f), Title("", 96, out label).Filling(90, 16, 90, 24) }.Sized(780, 172);

    /// <summary>Soft light of one colour.</summary>
    public RectNode Glow(string color, float size, float alpha) => new RectNode("Glow")
    {
        new Image { Sprite = world.Drawings["effects/halo"].Whole, Color = Color.Hex(color).WithAlpha(alpha), IsRayCastTarget = false },
    }.Sized(size, size);

    /// <summary>Rays that turn slowly, so many degrees a second.</summary>
    public RectNode RayWheel(string color, float alpha, float length, float speed)
    {
        var wheel = new RectNode("Rays") { new Spinner(speed) }.Sized(0, 0);
        for (var i = 0; i < Rays; i++)
        {
            var light = new Image { Sprite = world.Drawings["effects/ray"].Whole, Color = Color.Hex(color).WithAlpha(alpha), IsRayCastTarget = false };
            var ray = new RectNode("Ray") { light }.Sized(length * 0.24f, length).Pivoted(Anchor.Bottom);
            ray.AnchoredPosition = Vector2.Zero;
            wheel.Add(ray.Turned(i * 360f / Rays));
        }
        return wheel;
    }

    /// <summary>A sunk field in a colour.</summary>
    public RectNode Field(string slot, float scale, string color)
    {
        var frame = Frame(slot, scale);
        (frame.Color, frame.IsRayCastTarget) = (Color.Hex(color), false);
        return new RectNode("Field") { frame };
    }

    /// <summary>A prize that says what it is, on the upper rim of its field.</summary>
    public RectNode NamedPrize(string slot, out Image picture, out Label amount, out Label name)
    {
        var prize = Prize(slot, out _, out picture, out amount);
        picture.Rect.Spanning(new(0.1f, 0.31f), new(0.9f, 0.8f));
        prize.Add(PrizeName(out name));
        return prize;
    }

    public RectNode PrizeName(out Label name) => Title("", 36, out name).Spanning(new(0.04f, 0.78f), new(0.96f, 0.97f));

    /// <summary>A sunk field with a picture and its amount, in proportion to whatever size it gets.</summary>
    /// <param name="slot">The drawing of the field.</param>
    public RectNode Prize(string slot, out Image back, out Image picture, out Label amount)
    {
        back = Frame(slot, 1.2f);
        picture = new Image { KeepsRatio = true, IsRayCastTarget = false };
        var number = Title("", 62, out amount).Spanning(Anchor.BottomLeft, new(1, 0.36f), 8, 0, 8, 8);
        amount.SmallestSize = 16;
        return new RectNode("Content")
        {
            new RectNode("Field") { back }.Filling(),
            new RectNode("Picture") { picture }.Spanning(new(0.1f, 0.34f), new(0.9f, 0.94f)),
            number,
        }.Filling();
    }
}
