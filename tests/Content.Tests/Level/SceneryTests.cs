using System.Numerics;
using Zorvel.Content.Showcases;
using Zorvel.Content.Sounds;
using Zorvel.Gameplay.Cameras;
using Zorvel.Gameplay.Towers;

namespace Zorvel.Content.Tests.Level;

public sealed class SceneryTests : IDisposable
{
    private const float Pixel = 0.01f;

    private readonly World _world = new(new WorldOptions { Content = typeof(Showcase).Assembly, MixerGroups = SoundGroups.All, Scripted = true, Silent = true });

    public SceneryTests()
    {
        _world.Scenes.Open("Level", Showcase.Find("Level:city/sky/first-street").Build(_world));
        Play(240);
    }

    private TowerMover Tower => _world.Scenes.Find<TowerMover>()!;

    private CameraView Camera => _world.Cameras.Main!;

    /// <summary>The stretches of each strip.</summary>
    private ILookup<string, ParallaxLayerLabel> Strips => _world.Scenes.FindAll<ParallaxLayerLabel>().ToLookup(static stretch => stretch.Node.Parent!.Name);

    public void Dispose() => _world.Dispose();

    [Fact]
    public void The_road_stands_still_in_the_world_and_the_tower_in_the_picture()
    {
        var road = Strips["road"].Last().Node;
        var (onScreen, onRoad) = (new List<float>(), new List<float>());
        for (var frame = 0; frame < 120; frame++)
        {
            Play(1);
            onScreen.Add(Tower.ShownPos.X - Camera.Node.Position.X);
            onRoad.Add(road.Position.X);
        }

        Assert.InRange(onScreen.Max() - onScreen.Min(), 0, 0.3f * Pixel);
        Assert.InRange(onRoad.Max() - onRoad.Min(), 0, 0.3f * Pixel);
    }

    [Theory]
    [InlineData(540, 960, 1.3f)]
    [InlineData(540, 960, -1.3f)]
    [InlineData(2560, 1080, 1.3f)]
    [InlineData(2560, 1080, -1.3f)]
    [InlineData(3840, 1080, 1.3f)]
    public void However_far_the_tower_goes_every_strip_covers_what_is_seen(int width, int height, float step)
    {
        _world.Screen.Size = new(width, height);
        var body = Tower.Get<Body>()!;
        for (var frame = 0; frame < 200; frame++)
        {
            body.Position += new Vector2(step, 0);
            Play(1);
            Assert.All(Strips, strip => AssertCovers(strip.Key, [.. strip.Where(static stretch => stretch.Node.Find("Stretch")!.IsActive)]));
        }
    }

    [Fact]
    public void In_a_window_of_16_to_9_each_far_landmark_is_seen_and_never_twice()
    {
        _world.Screen.Size = new(1920, 1080);
        var landmarks = _world.Drawings["worlds/city/far"].Parts.Where(static part => part.Has("only")).Select(static part => part.Name).ToList();
        var mostSeen = new Dictionary<string, int>();
        for (var frame = 0; frame < 200; frame++)
        {
            Tower.Get<Body>()!.Position += new Vector2(3, 0);
            Play(1);
            foreach (var landmark in landmarks)
                mostSeen[landmark] = Math.Max(mostSeen.GetValueOrDefault(landmark), Strips["far"].Count(stretch => Shows(stretch.Node, landmark)));
        }

        Assert.NotEmpty(mostSeen);
        Assert.All(mostSeen, static landmark => Assert.Equal(1, landmark.Value));
    }

    [Fact]
    public void However_wide_the_window_the_sight_of_a_level_comes_by_again_and_again_but_never_twice_at_a_time()
    {
        _world.Screen.Size = new(2560, 1080);
        var seen = new List<int>();
        for (var frame = 0; frame < 200; frame++)
        {
            Tower.Get<Body>()!.Position += new Vector2(1, 0);
            Play(1);
            seen.Add(Strips["near"].Count(stretch => stretch.Node.Find("Sight") != null && Shows(stretch.Node, "Sight")));
        }

        Assert.Equal(1, seen.Max());
        Assert.True(seen.Zip(seen.Skip(1)).Count(static pair => pair.First < pair.Second) > 1);
    }

    [Fact]
    public void Whenever_an_upright_window_becomes_wide_it_shows_the_sight_only_once()
    {
        for (var step = 0; step < 50; step++)
        {
            _world.Screen.Size = new(540, 960);
            Tower.Get<Body>()!.Position += new Vector2(1, 0);
            Play(2);
            _world.Screen.Size = new(2560, 1080);
            Play(2);
            Assert.InRange(Strips["near"].Count(stretch => stretch.Node.Find("Sight") != null && Shows(stretch.Node, "Sight")), 0, 1);
        }
    }

    /// <summary>In an upright one the buttons of the home screen leave no other place.</summary>
    [Fact]
    public void What_a_level_begins_beside_steps_out_of_the_picture_when_the_window_becomes_wide()
    {
        var stretch = Strips["near"].First().Node;
        var place = stretch.Position.X;

        _world.Screen.Size = new(1920, 1080);
        Assert.Equal(place + 5.6f, stretch.Position.X, Pixel);
        _world.Screen.Size = new(540, 960);
        Assert.Equal(place, stretch.Position.X, Pixel);
    }

    private bool Shows(Node stretch, string landmark) => stretch.Find(landmark)!.GetAllInChildren<SpriteView>(includeInactive: false)
        .Any(view => view.IsActiveAndEnabled && view.Bounds.Left < Camera.Seen.Right && view.Bounds.Right > Camera.Seen.Left);

    private void AssertCovers(string strip, List<ParallaxLayerLabel> shown)
    {
        var (end, seen) = (Camera.Seen.Left, Camera.Seen);
        foreach (var stretch in shown.OrderBy(static stretch => stretch.Node.Position.X))
        {
            Assert.True(stretch.Node.Position.X <= end + Pixel, $"{strip} has a gap at {end - seen.Left} of {seen.Width}");
            end = stretch.RepeatedFirstSpriteRenderer!.Bounds.Left;
        }
        Assert.True(end >= seen.Right, $"{strip} ends at {end - seen.Left} of {seen.Width}");
    }

    private void Play(int frames)
    {
        for (; frames > 0; frames--)
            _world.Frame();
    }
}
