/*
 * Builds the mushroom cloud of the bomb and the two strips of fire on the road, for AllEffects to
 * find by name. The cloud is made of pieces with heights above the road, started one after another
 * by their delays; the fires are plain recipes at fixed heights.
 */
namespace Zorvel.Content.Effects;

/// <summary>The bomb that falls out of a bubble, and the road that burns afterwards.</summary>
[Catalog]
public static class BombEffects
{
    private const float Road = -3;
    private const float CapHeight = 5.4f;

    private static readonly string[] Bangs = ["boom-1", "boom-2", "boom-3"];

    public static Node BubbleBombNuclearExplosion(World world)
    {
        // The pieces are made before the effect, so that each can be paired with its height.
        var p = new Pieces(world.Drawings);
        (ParticleSystem Piece, float Height)[] pieces =
        [
            (p.Bang(3.4f, "boom-3", 0.9f), 1.5f), (p.Ring(9, life: 1.2f).After(0.5f), 1.5f), (p.Chain(22, 7, 2, 1.8f), 1),
            (p.Scrap(16, 18, 1.3f).After(0.5f), 1), (p.Flutter(14, 20, 1.2f, "paper-1", "feather-1").After(0.6f), 1.5f),
            (p.Stem(22, 1.9f, Bits.Smoke).For(2.4f), 0), (p.Stem(16, 0.8f, Bangs).For(2), 0),
            (p.Billows(16, 4, 0.3f, 1.9f, 2, Bits.Smoke).For(2.4f), 0.3f),
            (p.Billows(30, 4.6f, 0.7f, 2.8f, 2, Bits.Smoke).For(2.4f).After(0.4f), CapHeight),
            (p.Billows(12, 1.8f, 0.6f, 2.8f, 2, Bits.Smoke).For(2.4f).After(0.5f), CapHeight + 0.9f),
            (p.Billows(22, 3.6f, 0.8f, 1, 3, Bangs).For(1.8f).After(0.4f), CapHeight),
        ];
        // Heights become relative to the first piece: it lies at -3 + 1.5 = -1.5, and the cap at
        // 5.4 - 1.5 = 3.9 above it, which is 2.4, or 5.4 above the road.
        var effect = Effect.Of(world, _ => [.. pieces.Select(static part => part.Piece)]);

        // The first piece carries the others.
        foreach (var (piece, height) in pieces)
            piece.Node.At(0, piece == pieces[0].Piece ? Road + height : height - pieces[0].Height);
        return effect;
    }

    public static Node BubbleBombBackRoadFlame(World world) => Effect.Of(world, p => [p.Fire(44, 11, 1.3f).For(3.5f), p.Embers(16, 11).For(3.5f)], Road + 0.6f);

    /// <summary>
    /// Starts at -3.3, below the back fire at -2.4, with fewer but larger flames.
    /// </summary>
    public static Node BubbleBombFrontRoadFlame(World world) => Effect.Of(world, p => [p.Fire(36, 11, 1.6f).For(3.5f), p.Embers(12, 11).For(3.5f)], Road - 0.3f);
}
