using Zorvel.Content.Showcases;
using Zorvel.Content.Sounds;
using Zorvel.Gameplay.Cameras;
using Zorvel.Gameplay.Towers;

namespace Zorvel.Content.Tests.Level;

public sealed class SceneryTests : IDisposable
{
    private const float Pixel = 0.01f;
    private const float StripLength = 21.6f;

    private readonly World _world = new(new WorldOptions { Content = typeof(Showcase).Assembly, MixerGroups = SoundGroups.All, Scripted = true, Silent = true });

    public SceneryTests()
    {
        _world.Scenes.Open("Level", new LevelShowcase().Build(_world));
        Play(240);
    }

    private TowerMover Tower => _world.Scenes.Find<TowerMover>()!;

    private CameraView Camera => _world.Cameras.Main!;

    private List<ParallaxLayerLabel> Strips => [.. _world.Scenes.FindAll<ParallaxLayerLabel>()];

    public void Dispose() => _world.Dispose();

    [Fact]
    public void The_road_stands_still_in_the_world_and_the_tower_in_the_picture()
    {
        var road = Strips.Single(strip => strip.Node.Name == "road").Node;
        var (onScreen, onRoad) = (new List<float>(), new List<float>());
        for (var frame = 0; frame < 120; frame++)
        {
            Play(1);
            onScreen.Add(Tower.ShownPos.X - Camera.Node.Position.X);
            onRoad.Add(road.Position.X - MathF.Round(road.Position.X / StripLength) * StripLength);
        }

        Assert.InRange(onScreen.Max() - onScreen.Min(), 0, 0.3f * Pixel);
        Assert.InRange(onRoad.Max() - onRoad.Min(), 0, 0.3f * Pixel);
    }

    [Theory]
    [InlineData(1.3f)]
    [InlineData(-1.3f)]
    public void However_far_the_tower_goes_every_strip_covers_the_picture(float step)
    {
        var body = Tower.Get<Body>()!;
        for (var frame = 0; frame < 200; frame++)
        {
            body.Position += new System.Numerics.Vector2(step, 0);
            Play(1);
            Assert.All(Strips, strip =>
            {
                Assert.True(strip.FirstSpriteRenderer!.Bounds.Left <= Camera.Left, $"{strip.Node.Name} begins too late");
                Assert.True(strip.RepeatedFirstSpriteRenderer!.Bounds.Left + StripLength >= Camera.Right, $"{strip.Node.Name} ends too early");
            });
        }
    }

    private void Play(int frames)
    {
        for (; frames > 0; frames--)
            _world.Frame();
    }
}
