/*
 * Builds what boosters leave on the road and in the air, from grenades to plasma acid. Most
 * methods are a single recipe of pieces for Effect.Of, and AllEffects picks them up by name. The
 * flying bubbles and the plasma blow go further: they add nodes, colliders and a gameplay
 * component that is handed references to them. The acid effects share AcidSeconds, so that sight
 * and damage keep the same time.
 */
using Zorvel.Content.Motions;
using Zorvel.Gameplay.Abilities.Boosters;
using Zorvel.Gameplay.Level;

namespace Zorvel.Content.Effects;

/// <summary>What boosters do to the road and those on it.</summary>
[Catalog]
public static class BoosterEffects
{
    /// <summary>For those that the game places at height 0.</summary>
    private const float Road = -3.15f;

    /// <summary>
    /// How long the acid does damage. The hole, the bubbles on the ground, the motion and the
    /// attack are all derived from it, so change it here only.
    /// </summary>
    private const float AcidSeconds = 3;

    /// <summary>The big bubble swells as long as its sound gurgles.</summary>
    private const float BurstDelay = 0.43f;

    private const int FlyingBubbles = 7;

    public static Node GrenadeExplosion(World world) => Effect.Of(world, p =>
    [
        p.Bang(1.7f, life: 0.42f), p.Chain(5, 2.6f, 1.6f, 0.22f), p.Ring(3.2f, life: 0.4f), p.Sparks(18, 17, 1.4f), p.Scrap(8, 13), p.Smoke(14, 1.3f, 1.5f),
        p.Flames(8, 2.6f, 1.2f),
    ], 0.4f);

    /// <summary>
    /// The hole is given 4 seconds and the fire 1.6, so a bare crater remains.
    /// </summary>
    public static Node GrenadeHole(World world) => Effect.Of(world, p => [p.Hole(1.1f, 4), p.Dust(10, 3, 1), p.Fire(4, 1.6f, 0.55f).For(1.6f)], Road);

    public static Node GunBoosterGround(World world) => Effect.Of(world, p => [p.Bang(0.9f, "boom-3", 0.26f), p.Sparks(5, 8, 0.8f), p.Dust(3, 0.6f, 0.6f)]);

    public static Node GunBoosterHead(World world) => Effect.Of(world, p => [p.Bang(0.8f, "boom-2", 0.26f), p.Ring(1.2f, "ring-2", 0.2f), p.Sparks(7, 11), p.Smoke(2, 0.4f, 0.6f)]);

    public static Node GunBoosterExplosionHole(World world) => Effect.Of(world, p => [p.Hole(0.45f, 2.2f)], -0.45f);

    public static Node CryoGroundHit(World world) => Effect.Of(world, p =>
        [p.Icebergs(), p.Debris(3, 6, 0.6f, "frost-1", "frost-3"), p.Twinkles(3, 0.6f, 0.7f, Bits.Snow)], Road);

    /// <summary>A blade has grazed the road.</summary>
    public static Node BoosterScratch(World world) => Effect.Of(world, p => [p.Hole(0.45f, 2, "hole-2"), p.Sparks(3, 7, 0.7f), p.Dust(2, 0.5f, 0.7f)]);

    /// <summary>Current has run through the road.</summary>
    public static Node BoosterScorch(World world) => Effect.Of(world, p =>
        [p.Hole(0.5f, 2, "hole-2").Tinted("#9CC4FF"), p.Twinkles(5, 0.3f, 0.6f, "bolt-3").For(0.7f)]);

    public static Node BoosterBurn(World world) => Effect.Of(world, p => [p.Hole(0.45f, 2.4f), p.Fire(7, 0.7f, 0.75f).For(1.2f), p.Embers(3, 0.6f).For(1.4f)]);

    /// <summary>
    /// Lasts 3 + 1.5 = 4.5 seconds, so the stain is still there when the acid has stopped biting.
    /// </summary>
    public static Node PlasmaAcidExplosionHole(World world) => Effect.Of(world, p => [p.Hole(0.55f, AcidSeconds + 1.5f).Tinted("#C9F08A")], Road);

    /// <summary>
    /// New bubbles end after 2.5 seconds, half a second before the acid, which gives the last ones
    /// time to burst.
    /// </summary>
    public static Node PlasmaAcidGroundBubbles(World world) => Effect.Of(world, p => [p.Bubbling(12, 3.4f, 0.7f).For(AcidSeconds - 0.5f)], Road + 0.2f);

    public static Node PlasmaFlyingBubbles(World world)
    {
        var effect = Effect.Of(world, p => [p.Drops(4, 5, 0.7f, Bits.Goo).For(2.2f)]);
        // Bubbles alternate between two drawings and go through the sizes 0.8, 0.95 and 1.1;
        // number 5 gets acid-2 at 1.1, and number 6 looks like number 0 again. They start asleep.
        // The list is filled at once, so that the effect and the handler hold the same nodes.
        List<Node> bubbles = [.. Enumerable.Range(0, FlyingBubbles).Select(number => new Node("Bubble")
        {
            new SpriteView { Sprite = world.Drawings[$"effects/acid-{number % 2 + 1}"].Whole },
        }.Scaled(0.8f + number % 3 * 0.15f).Asleep())];
        effect.Add(bubbles);
        // The bubbles carry only sprites, so the particle system found here is that of the drops
        // above.
        effect.Add(new PlasmaBoosterBubblesHandler { Bubbles = bubbles, Pop = effect.GetInChildren<ParticleSystem>()! });
        return effect;
    }

    public static Node PlasmaBoosterBlow(World world)
    {
        // What carries BurstDelay goes off together when the big bubble bursts. The last drops
        // have no delay and already splash while it swells.
        var effect = Effect.Of(world, p =>
        [
            p.Bubbling(5, 2.8f, 0.5f).For(AcidSeconds), p.Bang(3, "plasma-1", 0.34f).After(BurstDelay), p.Ring(2.8f).Tinted("#E46BFF").After(BurstDelay),
            p.Drops(12, 13, 1.1f, Bits.Plasma).After(BurstDelay), p.Drops(12, 11, 1.1f, Bits.Goo).After(BurstDelay), p.Drops(6, 7, 0.8f, Bits.Goo),
        ], 0.6f);
        // The pool and the skin keep their own scale and place inside the plain nodes "Pool" and
        // "Bubble", so those can be moved or scaled without overwriting them.
        var pool = Figure.Build(world.Drawings["boosters/acid-pool"], "ground", order: -1).Scaled(1.3f);
        var bubble = new Node("Skin") { new SpriteView { Sprite = world.Drawings["boosters/acid-bubble"].Whole, Order = 6 } }.At(0, 1.3f);
        // Both areas are triggers, so they notice enemies without pushing them. The burst is a
        // circle that reaches 2.7 up.
        var burst = new CircleCollider { IsTrigger = true, Radius = 1.7f, Offset = new(0, 1) };
        // The acid is low and wide: 1.9 to either side, but only up to 1.1.
        var acid = new BoxCollider { IsTrigger = true, Size = new(3.8f, 1.2f), Offset = new(0, 0.5f) };
        List<Node> spawners = [new Node("Hole").At(-1.1f, 0), new Node("Hole"), new Node("Hole").At(1.2f, 0)];
        // Takes the same two times as the pieces above, so that the motion and the particles burst
        // at the same moment.
        var animation = new ClipPlayer { Clip = BoosterMotions.AcidBath(AcidSeconds, BurstDelay) };
        effect.Need<SortingGroup>().Order = OrderInLayerConstants.FrontRoadEffect;
        effect.Add(spawners);
        effect.Add(new Node("Pool") { pool });
        effect.Add(new Node("Bubble") { bubble });
        effect.Add(new Node("Areas") { burst, acid });
        effect.Add(animation);
        // Gets the very objects that were added to the effect above; copies would leave it
        // steering areas that are not in the world.
        effect.Add(new PlasmaBoosterBlow
        {
            ActivateAnimation = animation, AcidSpawners = spawners, BubbleAttackCollider = burst, AcidAttackCollider = acid, AcidAttackDuration = AcidSeconds,
        });
        return effect;
    }
}
