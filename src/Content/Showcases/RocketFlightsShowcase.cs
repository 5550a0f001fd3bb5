/*
 * Launches rockets along four kinds of flight at once and leaves a coloured trail behind each, so
 * that the paths can be compared. Build sets up the stage, the camera, a road and a node with
 * RocketFlights, which does its work in OnStart: it makes a low and a high launcher and calls
 * Launch four times per round. Launch takes a rocket from a launcher, gives it a trail and a
 * target and starts its strategy; the results are kept in Launched.
 */
using System.Numerics;
using Zorvel.Content.Effects;
using Zorvel.Content.Templates.Towers;
using Zorvel.Content.Templates.Weapons;
using Zorvel.Data;
using Zorvel.Gameplay;
using Zorvel.Gameplay.Weapons;

namespace Zorvel.Content.Showcases;

/// <summary>Twenty rockets draw their paths: curves red, loops blue, arches green and hops violet.</summary>
public sealed class RocketFlightsShowcase : Showcase
{
    public override IReadOnlyList<string> Drawings => [.. AllEffects.Drawings, "weapons/rocket", "weapons/rocket-big", "weapons/rocket-small"];

    public override IEnumerable<Node> Build(World world)
    {
        var camera = new CameraView { Background = Color.Hex("#E4F1F6") };
        yield return new Node("Stage") { new BattleStage(camera) };
        yield return new Node("Camera") { camera }.At(0, 2);
        yield return BattleStage.Road(WorldConstants.Road1PosY);
        yield return new Node("Tower") { new RocketFlights() }.At(-4.2f, WorldConstants.Road1PosY + 0.1f);
    }
}

/// <summary>Stands in for a tower with a low and a high launcher, and sends off rockets of every flight at once.</summary>
public sealed class RocketFlights : Component
{
    /// <summary>
    /// One round sends off one rocket of each of the four flights, so five rounds make twenty.
    /// </summary>
    private const int OfEach = 5;

    [Inject] private readonly Container _container = null!;

    /// <summary>Each with the way in which it flies.</summary>
    public List<(string Flight, RocketBullet Rocket)> Launched { get; } = [];

    protected override void OnStart()
    {
        var (low, high) = (Launcher(height: 1.4f, tilt: 22), Launcher(height: 6.9f, tilt: 0));
        // Taken in turn by i % 3, so the five hops go left, up, right, left, up.
        RocketFlightStrategy[] hops = [RocketFlightStrategy.AfterHitLeft, RocketFlightStrategy.AfterHitUp, RocketFlightStrategy.AfterHitRight];
        // The hops leave from this point instead of a launcher's muzzle, and it is passed as their
        // target too.
        var blast = World.Scenes.Spawn("Blast", Node).At(6.5f, 0.7f);
        for (var i = 0; i < OfEach; i++)
        {
            // The targets lie at the height of the tower's foot, 2.5, 3.9, 5.3, 6.7 and 8.1 to its
            // right, which spreads the paths apart.
            var target = Node.Position + new Vector2(2.5f + 1.4f * i, 0);
            Launch("curve", "#E8483B", high, high.BulletsHolder.DefaultBullet, high.SpawnPoint, RocketFlightStrategy.DefaultFlight, target);
            Launch("loop", "#2F7FE0", low, low.BulletsHolder.BoosterBullet, low.SpawnPoint, RocketFlightStrategy.BoosterFlight, target);
            Launch("arch", "#2FA84A", high, high.BulletsHolder.BoosterBullet, high.SpawnPoint, RocketFlightStrategy.BoosterFlight, target);
            Launch("hop", "#8A2BE2", low, low.BulletsHolder.NewBulletAfterHit, blast, hops[i % hops.Length], blast.Position);
        }
    }

    private RocketWeapon Launcher(float height, float tilt)
    {
        // The cast holds because the "rocket" template is expected to make a RocketWeapon; another
        // template would fail here.
        var launcher = (RocketWeapon)StageWeapons.Make(_container, World.Assets.Template(BlockWeapons.Of, "rocket"), Node);
        launcher.Node.At(PlayerTower.WeaponPlace.X, height).Turned(tilt);
        launcher.SetTowerTransform(Node);
        return launcher;
    }

    private void Launch(string flight, string color, RocketWeapon launcher, Template template, Node from, RocketFlightStrategy strategy, Vector2 target)
    {
        var rocket = launcher.GetRocket(template, from);
        // The trail is added before the strategy starts, so that the path is drawn from its
        // beginning. The width curve is 1 at both ends, which keeps the line equally thick.
        rocket.Node.Add(new TrailView
        {
            Sprite = World.Drawings["effects/life-go"].Whole, Material = new Material { Fill = 1 }, Color = Color.Hex(color), Life = 10, Width = 0.06f,
            WidthAlong = new Curve { { 0, 1 }, { 1, 1 } },
        });
        // The target is handed over as a function, but this one returns the same point at each
        // call, so the rocket flies to a fixed place.
        rocket.Initialize(() => target, launcher, launcher.CreateDamageData(WeaponType.Rocket));
        rocket.StartStrategy(strategy);
        Launched.Add((flight, rocket));
    }
}
