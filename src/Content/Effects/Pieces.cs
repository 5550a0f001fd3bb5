namespace Zorvel.Content.Effects;

/// <summary>
/// What effects are made of. Each piece is one kind of thing that flies, burns or fades; sizes count from the drawings,
/// which fit a battle at size 1. Higher orders lie in front.
/// </summary>
internal sealed partial class Pieces(DrawingLibrary drawings)
{
    private static readonly Curve Pop = new() { { 0, 0.35f }, { 0.18f, 1.15f }, { 0.45f, 1 }, { 1, 0.1f } };
    private static readonly Curve Grow = new() { { 0, 0.35f }, { 0.35f, 0.8f }, { 1, 1 } };
    private static readonly Curve Shrink = new() { { 0, 1 }, { 0.4f, 0.85f }, { 1, 0 } };
    private static readonly Curve Puff = new() { { 0, 0.5f }, { 0.25f, 1 }, { 0.55f, 0.9f }, { 1, 0 } };
    private static readonly Curve Twinkle = new() { { 0, 0 }, { 0.3f, 1 }, { 1, 0 } };
    private static readonly Gradient FadeOut = Fades.After(0.6f);
    private static readonly Gradient FadeLate = Fades.After(0.85f);
    private static readonly Gradient Flash = new() { { 0, "#FFFFFFE0" }, { 0.4f, "#FFFFFF80" }, { 1, "#FFFFFF00" } };
    private static readonly Material Light = new() { Additive = true };

    /// <summary>A single picture that jumps out and is gone.</summary>
    public ParticleSystem Bang(float size, string drawing = "boom-1", float life = 0.3f) => new()
    {
        Sprites = drawings.Sprites(drawing), Order = 3, Burst = 1, Speed = 0, Life = life, Size = size, Turn = (-25, 25), SizeOverLife = Pop,
    };

    /// <summary>A ring of light that widens.</summary>
    public ParticleSystem Ring(float size, string drawing = "ring-1", float life = 0.3f) => new()
    {
        Sprites = drawings.Sprites(drawing), Order = 2, Material = Light,
        Burst = 1, Speed = 0, Life = life, Size = size, SizeOverLife = Grow, ColorOverLife = Flash,
    };

    /// <summary>A trace on the road that stays for a while.</summary>
    public ParticleSystem Hole(float size, float life, string drawing = "hole-1") => new()
    {
        Sprites = drawings.Sprites(drawing), Order = 0, StaysInWorld = true,
        Burst = 1, Speed = 0, Life = life, Size = size, ColorOverLife = FadeLate,
        SizeOverLife = new Curve { { 0, 0.5f }, { 0.04f, 1.1f }, { 0.08f, 1 }, { 1, 1 } },
    };

    /// <summary>Glowing dashes that shoot away from the middle.</summary>
    public ParticleSystem Sparks(int count, float speed = 9, float size = 1) => new()
    {
        Sprites = drawings.Sprites("spark-1", "spark-2", "spark-3"), Order = 5, Shape = EmissionShape.Ring(0.2f * size),
        Burst = Around(count), Speed = (speed * 0.5f, speed), Life = (0.2f, 0.4f), Size = (size * 0.7f, size * 1.2f), Drag = 4, FacesFlight = true,
        SizeOverLife = Shrink,
    };

    public ParticleSystem Smoke(int count, float radius, float size = 1) => new()
    {
        Sprites = drawings.Sprites(Bits.Smoke), Order = 1, Shape = EmissionShape.Ring(radius), StaysInWorld = true,
        Burst = Around(count), Speed = (1, 2.6f), Life = (0.45f, 0.9f), Size = (size * 0.6f, size), Spin = (-40, 40), Drag = 4, Gravity = -1.5f,
        SizeOverLife = Puff,
    };

    /// <summary>Pale clouds that creep along the ground to both sides.</summary>
    public ParticleSystem Dust(int count, float width, float size = 1) => new()
    {
        Sprites = drawings.Sprites(Bits.Dust), Order = 6, Shape = EmissionShape.Box(width, 0.1f, direction: 90, angle: 170), StaysInWorld = true,
        Burst = Around(count), Speed = (0.8f, 2.4f), Life = (0.4f, 0.8f), Size = (size * 0.6f, size), Drag = 3, Gravity = -0.3f,
        SizeOverLife = Puff,
    };

    /// <summary>Flames that lick up once.</summary>
    public ParticleSystem Flames(int count, float width, float size = 1) => new()
    {
        Sprites = drawings.Sprites(Bits.Fire), Order = 2, Shape = EmissionShape.Box(width, 0.15f, direction: 90, angle: 25),
        Duration = 0.25f, Rate = count * 4, Speed = (0.8f, 2.2f), Life = (0.3f, 0.6f), Size = (size * 0.6f, size), Turn = (-12, 12),
        SizeOverLife = Puff,
    };

    /// <summary>The same without end.</summary>
    public ParticleSystem Fire(float rate, float width, float size = 1)
    {
        var fire = Flames(0, width, size);
        (fire.Loops, fire.Duration, fire.Rate) = (true, 1, rate);
        return fire;
    }

    /// <summary>Things that are thrown up, tumble and fall.</summary>
    public ParticleSystem Debris(int count, float speed, float size, params string[] names) => new()
    {
        Sprites = drawings.Sprites(names), Order = 4, Shape = EmissionShape.Jet(90, 150), StaysInWorld = true,
        Burst = Around(count), Speed = (speed * 0.5f, speed), Life = (0.6f, 1.1f), Size = (size * 0.6f, size), Turn = (0, 360), Spin = (-700, 700),
        Gravity = 17, ColorOverLife = FadeOut,
    };

    /// <summary>Light things that sail down slowly.</summary>
    public ParticleSystem Flutter(int count, float speed, float size, params string[] names) => new()
    {
        Sprites = drawings.Sprites(names), Order = 4, Shape = EmissionShape.Jet(90, 170), StaysInWorld = true,
        Burst = Around(count), Speed = (speed * 0.6f, speed), Life = (0.9f, 1.5f), Size = (size * 0.7f, size), Turn = (0, 360), Spin = (-240, 240),
        Gravity = 3, Drag = 3, ColorOverLife = FadeOut,
    };

    /// <summary>Drops that fly with their tails behind them.</summary>
    public ParticleSystem Drops(int count, float speed, float size, params string[] names) => new()
    {
        Sprites = drawings.Sprites(names), Order = 4, Shape = EmissionShape.Jet(90, 220), StaysInWorld = true, FacesFlight = true,
        Burst = Around(count), Speed = (speed * 0.5f, speed), Life = (0.35f, 0.7f), Size = (size * 0.6f, size), Gravity = 15, SizeOverLife = Shrink,
    };

    /// <summary>Small lights that come up here and there, all at once or one after the other.</summary>
    public ParticleSystem Twinkles(int count, float radius, float size, params string[] names) => new()
    {
        Sprites = drawings.Sprites(names), Order = 5, Shape = EmissionShape.Disc(radius),
        Duration = 0.3f, Rate = count / 0.3f, Speed = (0.2f, 0.8f), Life = (0.3f, 0.6f), Size = (size * 0.6f, size), Turn = (-20, 20), SizeOverLife = Twinkle,
    };

    public ParticleSystem Scrap(int count, float speed = 9, float size = 0.9f) => Debris(count, speed, size, "scrap-1", "scrap-2", "scrap-3");

    public ParticleSystem Splinters(int count, float speed = 9, float size = 1.1f) =>
        Debris(count, speed, size, "splinter-1", "splinter-2", "splinter-3");

    /// <summary>What leaps out of an opened chest.</summary>
    public ParticleSystem Treasure() => new()
    {
        Sprites = drawings.Sprites("ui/icon-coin", "ui/icon-coin", "ui/icon-gem", "effects/star-1", "effects/star-2"), Order = 4, StartsItself = false,
        Shape = EmissionShape.Jet(90, 130, 2), Burst = 18, Duration = 0.2f, Speed = (7, 17), Life = (0.8f, 1.2f), Size = (0.35f, 0.7f),
        Turn = (0, 360), Spin = (-500, 500), Gravity = 24, ColorOverLife = FadeOut,
    };

    private static Spread Around(int count) => (count * 0.85f, count * 1.15f);
}

/// <summary>Drawings of which a particle takes one or another.</summary>
internal static class Bits
{
    public static readonly string[] Smoke = ["smoke-1", "smoke-2", "smoke-3"];
    public static readonly string[] Dust = ["dust-1", "dust-2", "dust-3"];
    public static readonly string[] Fire = ["fire-1", "fire-2", "fire-3"];
    public static readonly string[] Flashes = ["flash-1", "flash-2", "flash-3"];
    public static readonly string[] Stars = ["star-1", "star-2"];
    public static readonly string[] Sparkles = ["sparkle-1", "sparkle-2"];
    public static readonly string[] Snow = ["snow-1", "snow-2", "snow-3"];
    public static readonly string[] Frost = ["frost-1", "frost-2", "frost-3"];
    public static readonly string[] Goo = ["goo-drop-1", "goo-drop-2"];
    public static readonly string[] Plasma = ["plasma-2", "plasma-3"];
    public static readonly string[] Feathers = ["feather-1", "feather-2"];
}

/// <summary>How particles lose their colour.</summary>
internal static class Fades
{
    /// <param name="part">Of their lives, in which they keep it.</param>
    public static Gradient After(float part) => new() { { 0, "#FFFFFF" }, { part, "#FFFFFF" }, { 1, "#FFFFFF00" } };
}

/// <summary>Short ways from drawings to sprites.</summary>
internal static class DrawingSprites
{
    /// <summary>Each drawing in one piece; those without a folder are effects.</summary>
    public static List<Sprite> Sprites(this DrawingLibrary drawings, params string[] names) =>
        [.. names.Select(name => drawings[name.Contains('/') ? name : $"effects/{name}"].Whole)];
}
