/*
 * Builds the burst of a tower block without Effect.Of, as it joins pictures with a physical blast.
 * DestroyBlock makes three particle systems and uses each twice: in the EffectPlayer's list, and
 * as a component in the node tree. Blast adds a trigger circle whose force is limited to the three
 * enemy road layers.
 */
using Zorvel.Gameplay;
using Zorvel.Gameplay.Towers;
using Zorvel.Services.Effects;

namespace Zorvel.Content.Effects;

/// <summary>What flies about when something happens to the player's tower.</summary>
[Catalog]
public static class TowerEffects
{
    /// <summary>
    /// Keeps full colour for 0.65 of a life: a splinter that lives 1 second fades only in its last
    /// 0.35.
    /// </summary>
    private static readonly Gradient Fading = Fades.After(0.65f);

    /// <summary>A block bursts into boards, bolts and dust.</summary>
    public static Node DestroyBlock(World world)
    {
        var drawings = world.Drawings;
        var burst = new ParticleSystem
        {
            Sprites = drawings.Sprites("boom-3"), StartsItself = false, Order = 3,
            Burst = 1, Speed = 0, Life = 0.22f, Turn = (-25, 25), Size = 0.9f,
            SizeOverLife = new Curve { { 0, 0.4f }, { 0.3f, 1.1f }, { 1, 0.5f } },
        };
        var splinters = new ParticleSystem
        {
            Sprites = drawings.Sprites("splinter-1", "splinter-2", "splinter-3", "scrap-1", "scrap-2"),
            StartsItself = false, Order = 4, StaysInWorld = true, Shape = EmissionShape.Disc(0.6f),
            Burst = (13, 16), Speed = (4, 9), Life = (0.7f, 1.2f), Size = (0.7f, 1.2f), Turn = (0, 360), Spin = (-700, 700),
            Gravity = 18, ColorOverLife = Fading,
        };
        // Negative gravity lets the dust rise while the splinters fall, and order 1 keeps it
        // behind the other two.
        var dust = new ParticleSystem
        {
            Sprites = drawings.Sprites(Bits.Dust),
            StartsItself = false, Order = 1, StaysInWorld = true, Shape = EmissionShape.Disc(0.7f),
            Burst = (7, 9), Speed = (0.8f, 2.2f), Life = (0.5f, 0.9f), Size = (0.7f, 1.1f), Drag = 2.5f, Gravity = -0.6f,
            SizeOverLife = new Curve { { 0, 0.5f }, { 0.3f, 1 }, { 1, 1.2f } }, ColorOverLife = Fading,
        };
        // None of the three starts itself, so a system added to the tree must also be in the
        // EffectPlayer's list.
        return new Node("DestroyBlock")
        {
            new SortingGroup(),
            new EffectPlayer { ParticleSystems = [burst, splinters, dust] },
            burst,
            new Node("Splinters") { splinters },
            new Node("Dust") { dust },
            Blast(),
        };
    }

    private static Node Blast()
    {
        var force = new AreaForce
        {
            Force = 45, IsAcceleration = true, Angle = 20,
            Layers = ContactFilter.Of(PlayerLayers.EnemyRoad1, PlayerLayers.EnemyRoad2, PlayerLayers.EnemyRoad3).Layers,
        };
        // The node and BlockDestroyedEffectArea must hold the same force object, or the area would
        // refer to one that is not in the tree.
        return new Node("Blast")
        {
            new CircleCollider { Radius = 2.2f, IsTrigger = true }, force, new BlockDestroyedEffectArea { Force = force },
        }.OnLayer(PlayerLayers.Areas);
    }
}
