using Zorvel.Gameplay;

namespace Zorvel.Content.Effects;

internal sealed partial class Pieces
{
    /// <summary>A throbbing light around something that is full of power.</summary>
    public ParticleSystem Aura(float size) => new()
    {
        Sprites = drawings.Sprites("glow"), Loops = true, Burst = 1, Duration = 0.16f, Speed = 0, Life = 0.4f, Size = size, SizeOverLife = Grow, ColorOverLife = Flash,
    };

    /// <summary>Strokes that leap outwards all around, as in a comic.</summary>
    public ParticleSystem Surge(float size) => new()
    {
        Sprites = drawings.Sprites("surge"), Burst = 1, Speed = 0, Life = 0.32f, Size = size, Turn = (0, 360),
        SizeOverLife = new Curve { { 0, 0.55f }, { 0.4f, 0.95f }, { 1, 1.1f } }, ColorOverLife = FadeOut,
    };

    /// <summary>Sparks that rush to the middle.</summary>
    public ParticleSystem Gathering(float radius) => new()
    {
        Sprites = drawings.Sprites("spark-1"), Shape = EmissionShape.Ring(radius),
        Burst = 14, Speed = -radius * 5, Life = 0.18f, Size = (0.7f, 1.1f), FacesFlight = true,
    };

    /// <summary>A mighty jet to the right, which ends at the road.</summary>
    public ParticleSystem Stream(float length, float rate, float size, params string[] names) => new()
    {
        Sprites = drawings.Sprites(names), Shape = EmissionShape.Jet(0, 7, 0.15f), Collision = new ParticleCollision(ContactFilter.Of(PlayerLayers.Road1)),
        Loops = true, Rate = rate, Speed = (length * 1.8f, length * 2.1f), Life = (0.44f, 0.52f), Size = (size * 0.7f, size), Spin = (-90, 90),
        SizeOverLife = new Curve { { 0, 0.3f }, { 0.2f, 0.75f }, { 0.85f, 1.1f }, { 1, 0.2f } },
    };

    /// <summary>Ice that shoots out of the ground, stands a while and melts.</summary>
    public ParticleSystem Icebergs() => new()
    {
        Sprites = drawings.Sprites("iceberg"), Burst = 1, Speed = 0, Life = (1.4f, 2), Size = (0.7f, 1.25f), Turn = (-10, 10),
        SizeOverLife = new Curve { { 0, 0 }, { 0.06f, 1.2f }, { 0.12f, 1 }, { 0.85f, 1 }, { 1, 0 } },
    };
}
