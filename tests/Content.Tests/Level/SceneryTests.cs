using System.Numerics;
using Zorvel.Content.Showcases;
using Zorvel.Gameplay.Cameras;
using Zorvel.Gameplay.Towers;

namespace Zorvel.Content.Tests.Level;

public class SceneryTests
{
    private const float Pixel = 0.01f;

    [Fact]
    public void The_street_stands_still_under_the_tower_and_nothing_trembles()
    {
        using var world = new World(new WorldOptions { Content = typeof(Showcase).Assembly, Scripted = true });
        world.Scenes.Open("Level", new LevelShowcase().Build(world));
        Play(world, 240);
        var tower = world.Scenes.Find<TowerMover>()!;
        var camera = world.Cameras.Main!;
        var road = Layer("road");

        var (onScreen, underTower) = (new List<float>(), new List<float>());
        for (var frame = 0; frame < 120; frame++)
        {
            Play(world, 1);
            onScreen.Add(tower.Pos.X - camera.Node.Position.X);
            underTower.Add(road.Node.Position.X - MathF.Round(road.Node.Position.X / 21.6f) * 21.6f);
        }

        Assert.True(onScreen.Max() - onScreen.Min() < 0.3f * Pixel, $"the tower trembles by {onScreen.Max() - onScreen.Min()}");
        Assert.True(underTower.Max() - underTower.Min() < 0.3f * Pixel, $"the road slips by {underTower.Max() - underTower.Min()}");

        ParallaxLayerLabel Layer(string name) => world.Scenes.FindAll<ParallaxLayerLabel>().First(layer => layer.Node.Name == name);
    }

    private static void Play(World world, int frames)
    {
        for (; frames > 0; frames--)
            world.Frame();
    }
}
