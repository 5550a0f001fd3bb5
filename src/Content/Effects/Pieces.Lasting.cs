namespace Zorvel.Content.Effects;

internal sealed partial class Pieces
{
    /// <summary>The stem of a mushroom cloud: puffs that shoot up and slow down under its cap.</summary>
    public ParticleSystem Stem(float rate, float size, params string[] names) => new()
    {
        Sprites = drawings.Sprites(names), Order = 1, Shape = EmissionShape.Box(0.5f, 0.2f, direction: 90, angle: 6),
        Rate = rate, Speed = (6, 7), Drag = 0.6f, Life = (0.9f, 1.1f), Size = (size * 0.7f, size), Turn = (0, 360), Spin = (-90, 90), SizeOverLife = Puff,
    };

    /// <summary>The cap of a mushroom cloud, or the collar at its foot: a band of puffs that boil.</summary>
    public ParticleSystem Billows(float rate, float width, float height, float size, int order, params string[] names) => new()
    {
        Sprites = drawings.Sprites(names), Order = order, Shape = EmissionShape.Box(width, height, direction: 90, angle: 200), Burst = rate / 3,
        Rate = rate, Speed = (0.2f, 0.7f), Life = (0.9f, 1.3f), Size = (size * 0.7f, size), Turn = (0, 360), Spin = (-50, 50), SizeOverLife = Puff,
    };

    /// <summary>Bangs all over a large thing, one after the other.</summary>
    public ParticleSystem Chain(int count, float width, float height, float seconds) => new()
    {
        Sprites = drawings.Sprites("boom-1", "boom-2", "boom-3"), Order = 3, Shape = EmissionShape.Box(width, height),
        Duration = seconds, Rate = count / seconds, Speed = 0, Life = 0.3f, Size = (0.6f, 1.1f), Turn = (-30, 30), SizeOverLife = Pop,
    };

    /// <summary>Smoke that keeps coming out of a large thing.</summary>
    public ParticleSystem Haze(int count, float width, float height, float seconds, float size = 1) => new()
    {
        Sprites = drawings.Sprites(Bits.Smoke), Order = 1, Shape = EmissionShape.Box(width, height, direction: 90, angle: 80), StaysInWorld = true,
        Duration = seconds, Rate = count / seconds, Speed = (0.6f, 2), Life = (0.6f, 1.1f), Size = (size * 0.6f, size), Spin = (-40, 40), Drag = 2, Gravity = -1.5f,
        SizeOverLife = Puff,
    };

    /// <summary>Glowing bits that rise until they are stopped.</summary>
    public ParticleSystem Embers(float rate, float width) => new()
    {
        Sprites = drawings.Sprites("spark-1", "spark-3"), Order = 4, Shape = EmissionShape.Box(width, 0.2f, direction: 90, angle: 60), StaysInWorld = true,
        Loops = true, Rate = rate, Speed = (1.5f, 3.5f), Life = (0.3f, 0.6f), Size = (0.4f, 0.7f), FacesFlight = true, SizeOverLife = Shrink,
    };

    /// <summary>Things that keep falling off a body.</summary>
    public ParticleSystem Trickle(float rate, float size, float gravity, params string[] names) => new()
    {
        Sprites = drawings.Sprites(names), Order = 5, Shape = EmissionShape.Box(0.8f, 1.1f), Burst = 2,
        Loops = true, Rate = rate, Speed = (0, 0.2f), Life = (0.5f, 0.8f), Size = (size * 0.6f, size), Spin = (-90, 90), Gravity = gravity,
        SizeOverLife = Puff,
    };

    /// <summary>Bubbles that rise out of a pool and burst.</summary>
    public ParticleSystem Bubbling(float rate, float width, float size) => new()
    {
        Sprites = drawings.Sprites("acid-1", "acid-2", "acid-3"), PlaysSprites = true, Order = 2, Shape = EmissionShape.Box(width, 0.1f),
        Loops = true, Rate = rate, Speed = (0.4f, 1), Life = (0.4f, 0.8f), Size = (size * 0.6f, size), SizeOverLife = new Curve { { 0, 0.3f }, { 1, 1 } },
    };
}
