using Zorvel.Content.Showcases;

namespace Zorvel.Content.Tests.Enemies;

public sealed class CrowdTests : IDisposable
{
    private readonly World _world = new(new WorldOptions { Scripted = true, Seed = 7, Content = typeof(Showcase).Assembly, MixerGroups = SoundGroups.All });
    private readonly ShownCrowd _crowd;

    public CrowdTests()
    {
        _world.Scenes.Open("Crowd", new CrowdShowcase().Build(_world));
        _crowd = _world.Scenes.Find<ShownCrowd>()!;
    }

    public void Dispose() => _world.Dispose();

    [Fact]
    public void Thirty_walkers_press_against_a_standing_tower_pile_up_and_climb()
    {
        for (var s = 0; s < 25; s++)
        {
            Play(1);
            Console.WriteLine($"{s} n={_crowd.Count} top={_crowd.Enemies.Select(e => e.Node.Position.Y + 3).DefaultIfEmpty().Max():F2} above1={_crowd.Enemies.Count(e => e.Node.Position.Y > -2)} above2={_crowd.Enemies.Count(e => e.Node.Position.Y > -1)} left={_crowd.Enemies.Select(e => e.Node.Position.X).DefaultIfEmpty().Min():F2} right={_crowd.Enemies.Select(e => e.Node.Position.X).DefaultIfEmpty().Max():F2}");
        }
    }

    private void Play(float seconds)
    {
        for (var i = 0; i < seconds * 60; i++)
            _world.Frame();
    }
}
