/*
 * Builds the nest of a stage as an enemy tower with health, a target, a bar and its effects. Of
 * draws the nest in two halves, the mouth behind and the rest in front, and gives their sorting
 * groups to EnemyTower. Damage prepares the marks of each hurt state, all switched off, and
 * NestLife receives them with both halves, the scraps and the smoke. The fixed measures place
 * everything relative to the nest's left edge and the ground.
 */
using System.Numerics;
using Zorvel.Config;
using Zorvel.Content.Effects;
using Zorvel.Content.Scenery;
using Zorvel.Data;
using Zorvel.Gameplay;
using Zorvel.Gameplay.Combat;
using Zorvel.Gameplay.Enemies;
using Zorvel.Services.Effects;
using Zorvel.Ui.Tutorials;

namespace Zorvel.Content.Templates.Level;

/// <summary>The nests that end each stage.</summary>
[Catalog]
public static class Nests
{
    /// <summary>
    /// The smoke takes the order just below this one, so that the scraps fly in front of it.
    /// </summary>
    private const int OrderOfScraps = 1000;

    /// <summary>All drawings are so wide, with little air at their sides.</summary>
    private const float Width = 3.8f;

    private const float Air = 0.1f;

    private static readonly Gradient Fading = Fades.After(0.6f);

    /// <summary>
    /// Puts the visible left edge at -Overhang: half the width less the air is 1.8, and the
    /// overhang is taken from that.
    /// </summary>
    private static readonly Vector2 Middle = new(Width / 2 - Air - CloseRange.Overhang, 0);

    /// <summary>
    /// The visible width, 3.8 - 0.2 = 3.6. With its centre at 2.3 the target reaches from 0.2 to
    /// 4.4 above the ground, and its middle is that of the drawing.
    /// </summary>
    private static readonly Vector2 TargetSize = new(Width - 2 * Air, 4.2f);
    private static readonly Vector2 Target = new(TargetSize.X / 2 - CloseRange.Overhang, 2.3f);

    /// <param name="name">Its world and its drawing there, such as "farm/nest-2".</param>
    public static Node Of(World world, string name)
    {
        // The part before the slash is the key of the world: "farm/nest-2" gives "farm". A name
        // without a slash throws here.
        var home = ConfigAssets.Of(world).Worlds[name[..name.IndexOf('/')]];
        var drawing = world.Drawings[$"worlds/{name}"];
        // The point of the drawing that stands on the ground: the middle of its width, at the
        // height that the drawing itself names.
        var feet = new Vector2(drawing.Size.X / 2, drawing.Number("ground"));
        // The two tests are opposites, so each part lands in just one half. A renamed "mouth"
        // would leave the back empty.
        var back = Figure.Build(drawing, feet, shows: static part => part.Name == "mouth");
        var front = Figure.Build(drawing, feet, shows: static part => part.Name != "mouth");
        SmallLife.Wake(front, drawing);
        List<List<Node>> damage = [];
        // States count from 1, the list from 0: the marks of state 1 are at damage[0]. Each state
        // up to HurtStates needs its own drawing, named like the nest with "-hurt-1" and so on.
        for (var state = 1; state <= WorldConfig.HurtStates; state++)
            damage.Add(Damage(world.Drawings[$"{drawing.Name}-hurt-{state}"], front, state));

        var shadow = new SpriteView();
        var body = new Node("Body") { back, front }.At(Middle.X, Middle.Y);
        var target = new BoxCollider { Size = TargetSize, IsTrigger = true };
        var bar = HealthBars.BuildWithCounter(world, HealthBars.Enemy);
        bar.Node.Scaled(2).At(Middle.X, 5.95f);
        // Inside lies at the middle of the nest, Outside 0.4 to the left of its visible edge, both
        // on the ground.
        var (inside, outside) = (new Node("Inside").At(Middle.X, 0), new Node("Outside").At(-0.4f - CloseRange.Overhang, 0));
        return new Node
        {
            new EnemyTower { Shadow = shadow, BackWall = back.Get<SortingGroup>()!, TopWall = front.Get<SortingGroup>()! },
            new HealthComponent(),
            new EntityDamageComponent(),
            new DamageColliderComponent { DamageCollider = target },
            new HealthableView { Content = body, HealthBar = bar, AnimationDamageScalePower = 0.09f, FlashPower = 0.3f },
            new TowerDeathEffect { EffectName = Enum.Parse<EffectName>(home.NestExplosion) },
            new NestLife { Drawing = drawing, Back = back, Front = front, Damage = damage, Scraps = Scraps(world, home), Smoke = Smoke(world) },
            new NarrativeTutorialTowerFlowComponent { SpawnPoint = inside, ExitPoint = outside },
            inside, outside,
            new Node("Shadow") { shadow }.Scaled(1.45f, 1.2f).At(Middle.X, 0.02f),
            body,
            new Node("Target") { target }.At(Target.X, Target.Y).OnLayer(PlayerLayers.EnemyTower).Tagged(PlayerTags.Enemy),
            bar.Node,
        };
    }

    /// <summary>Hangs the marks of one state on the parts that they belong to.</summary>
    private static List<Node> Damage(Drawing drawing, Node whole, int state)
    {
        // Keeps the marks of a later state above those of an earlier one: layer 3 lies at 103 in
        // state 1 and at 203 in state 2. This holds while the layer orders stay below 100.
        const int aboveTheWhole = 100;
        var marks = new List<Node>();
        // Parts without a parent are skipped and get no mark.
        foreach (var part in drawing.Parts.Where(static part => part.ParentId != null))
        {
            // Becomes a child of the front's part with the same name and so moves with it; where
            // the front has no such part, the mark hangs on the front as a whole.
            var mark = new Node($"hurt-{state}");
            foreach (var layer in part.Sprites)
                mark.Add(new SpriteView { Sprite = layer.Sprite, Order = aboveTheWhole * state + layer.Order });
            mark.SetActive(false);
            (whole.Find(part.Name) ?? whole).Add(mark);
            marks.Add(mark);
        }
        return marks;
    }

    /// <summary>
    /// One burst of 7 to 9 pieces, in the sprites that the world's config names. It waits to be
    /// started, and the pieces collide with the middle road's layer alone.
    /// </summary>
    private static ParticleSystem Scraps(World world, WorldConfig home) => new()
    {
        Sprites = world.Drawings.Sprites([.. home.Scraps]),
        StartsItself = false, StaysInWorld = true, Order = OrderOfScraps, Shape = EmissionShape.Disc(1.1f),
        Burst = (7, 9), Speed = (4, 8), Life = (0.8f, 1.2f), Size = (0.6f, 1), Turn = (0, 360), Spin = (-600, 600),
        Gravity = 17, ColorOverLife = Fading, Collision = new ParticleCollision(ContactFilter.Of(PlayerLayers.Road2)) { Bounce = 0.4f },
    };

    /// <summary>
    /// Runs on in a loop once started; the negative gravity lets it rise.
    /// </summary>
    private static ParticleSystem Smoke(World world) => new()
    {
        Sprites = world.Drawings.Sprites(Bits.Smoke),
        StartsItself = false, Loops = true, Rate = 4, StaysInWorld = true, Order = OrderOfScraps - 1,
        Shape = EmissionShape.Box(0.8f, 0.2f, 35, 25), Speed = (0.9f, 1.5f), Life = (0.7f, 1.2f), Size = (0.45f, 0.75f), Turn = (-30, 30),
        Gravity = -0.8f, Color = Color.Hex("#6E5A86"), SizeOverLife = new Curve { { 0, 0.3f }, { 0.3f, 1 }, { 1, 1.4f } }, ColorOverLife = Fading,
    };
}
