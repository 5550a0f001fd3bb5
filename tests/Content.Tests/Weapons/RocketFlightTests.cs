/*
 * Checks where a rocket launcher aims and which path each kind of rocket flight takes. The first
 * test arms a tower in a battle and compares the slope of the aim before and after a block is
 * lost. The second opens the showcase of flights, samples the rockets' positions frame by frame
 * and judges the shapes from these lists.
 */
using System.Numerics;
using Zorvel.Content.Showcases;
using Zorvel.Content.Sounds;
using Zorvel.Content.Tests.Buffs;
using Zorvel.Content.Tests.Modes;
using Zorvel.Data;
using Zorvel.Gameplay.Weapons;

namespace Zorvel.Content.Tests.Weapons;

public sealed class RocketFlightTests
{
    [Fact]
    public void ALauncherThatHasComeDownToTheRoadStopsFiringIntoIt()
    {
        using var battle = new BuffBattle();
        battle.Arm(WeaponType.Shocker);
        var aim = ((RocketWeapon)battle.Arm(WeaponType.Rocket)).RotationComponent.Root;
        battle.Spawn(3);
        battle.Game.Play(6);
        Assert.InRange(aim.Right.Y, -0.5f, -0.3f);

        // Losing the first block brings the launcher down. From above it aimed clearly downwards;
        // near the road the same slope would send rockets into the ground, so it must be almost
        // level.
        battle.Level.Tower.Blocks.List[0].ForceKill();
        battle.Game.Play(6);
        Assert.InRange(aim.Right.Y, -0.12f, 0);
    }

    [Fact]
    public void EveryFlightHasItsShapeAndEndsOnTheRoad()
    {
        using var world = new World(new WorldOptions
        {
            Scripted = true, Content = typeof(SoundGroups).Assembly, MixerGroups = SoundGroups.All, CacheFolder = PlayedGame.Cache,
        });
        world.Scenes.Open("Flights", new RocketFlightsShowcase().Build(world));
        world.Frame();
        var tower = world.Scenes.Find<RocketFlights>(includeInactive: false)!;
        var paths = tower.Launched.ToDictionary(launch => launch, _ => new List<Vector2>());
        for (var frame = 0; frame < 150; frame++, world.Frame())
        {
            // One point a frame, relative to the tower, so an index in a path is a frame number.
            foreach (var (launch, path) in paths)
                path.Add(launch.Rocket.Node.Position - tower.Node.Position);
        }

        Assert.All(paths, flown => Assert.False(flown.Key.Rocket.Content.IsActive));
        Assert.All(paths.Values, path => Assert.InRange(path[^1].Y, -0.3f, 0.3f));
        foreach (var flight in new[] { "curve", "loop", "arch" })
        {
            // Landing places are 1.4 apart: 2.5, 3.9, 5.3 and so on. The numbering relies on the
            // paths coming in the order of the launches.
            foreach (var (number, path) in Of(flight).Index())
                Assert.Equal(2.5f + 1.4f * number, path[^1].X, 0.4f);
        }
        Assert.All(Of("curve"), path => Assert.Equal(path[0].Y, path[3].Y, 0.1f));
        Assert.All(Of("loop"), path => Assert.InRange(path.Max(point => point.Y), 8, 11));
        // The farthest point of the first 30 frames must lie more than 1.4 beyond the place at
        // frame 54.
        Assert.All(Of("loop"), path => Assert.True(path.Take(30).Max(point => point.X) - path[54].X > 1.4f, "It swings back."));
        Assert.All(Of("arch"), path => Assert.InRange(path.Max(point => point.Y) - path[0].Y, 1.4f, 2));
        // Rounding counts a landing within half a unit of 6.5 as the middle: 6.8 gives 0, 5.2
        // gives -1.
        Assert.Equal([-1, 0, 1, -1, 0], Of("hop").Select(path => Math.Sign(MathF.Round(path[^1].X - 6.5f))));

        IEnumerable<List<Vector2>> Of(string flight) => paths.Where(flown => flown.Key.Flight == flight).Select(flown => flown.Value);
    }
}
