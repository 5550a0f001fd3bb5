namespace Zorvel.Content.Effects;

internal sealed partial class Pieces
{
    /// <summary>Dark smoke that rises until it is stopped.</summary>
    public ParticleSystem Soot(float rate, float width, float size) => new()
    {
        Sprites = drawings.Sprites(Bits.Smoke), Order = 1, Shape = EmissionShape.Box(width, 0.2f, direction: 80, angle: 25), StaysInWorld = true,
        Loops = true, Rate = rate, Speed = (1.2f, 2.2f), Life = (1, 1.6f), Size = (size * 0.6f, size), Spin = (-40, 40), Gravity = -1.2f,
        Color = Color.Hex("#7D6C96"), SizeOverLife = Puff,
    };

    /// <summary>A short sharp jet, in a direction in degrees, that comes so far.</summary>
    public ParticleSystem Steam(float direction, float reach = 1.7f) => new()
    {
        Sprites = drawings.Sprites(Bits.Dust), Order = 1, Shape = EmissionShape.Jet(direction, 22), StaysInWorld = true,
        Duration = 0.4f, Rate = 34, Speed = (3.5f * reach, 6 * reach), Life = (0.35f, 0.6f), Size = (0.5f, 0.9f), Drag = 4, Gravity = -2, Turn = (0, 360), SizeOverLife = Puff,
    };

    /// <summary>The shower of sparks under a blade.</summary>
    public ParticleSystem Grinding(float seconds) => new()
    {
        Sprites = drawings.Sprites("spark-1", "spark-2", "spark-3"), Order = 5, Shape = EmissionShape.Jet(215, 110, 1), StaysInWorld = true, FacesFlight = true,
        Duration = seconds, Rate = 70, Speed = (6, 13), Life = (0.2f, 0.4f), Size = (0.6f, 1.1f), Gravity = 14, SizeOverLife = Shrink,
    };

    /// <summary>Clouds that billow to the left.</summary>
    public ParticleSystem Spores(params string[] names) => new()
    {
        Sprites = drawings.Sprites(names), Order = 2, Shape = EmissionShape.Jet(170, 70, 0.4f), StaysInWorld = true,
        Duration = 0.6f, Rate = 30, Speed = (6, 13), Life = (0.7f, 1.2f), Size = (0.8f, 1.3f), Drag = 2.6f, Gravity = -1, Spin = (-60, 60), SizeOverLife = Puff,
    };

    /// <summary>Of a gun that fires so many times a second, until it is stopped.</summary>
    public ParticleSystem MuzzleFlashes(float rate, float size) => new()
    {
        Sprites = drawings.Sprites(Bits.Flashes), Order = 3,
        Loops = true, Burst = 1, Rate = rate, Speed = 0, Life = 0.07f, Size = (size * 0.8f, size), Turn = (-10, 10),
    };
}
