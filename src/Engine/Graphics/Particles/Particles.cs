namespace Engine;

/// <summary>All particle systems that play, with the looks' own chance, so that no effect changes the course of a battle.</summary>
public sealed class Particles
{
    private readonly World _world;
    private readonly List<ParticleSystem> _playing = [];

    internal Particles(World world) => _world = world;

    /// <summary>While it is off, no particle is born.</summary>
    public bool IsOn { get; set; } = true;

    internal void Add(ParticleSystem system) => _playing.Add(system);

    internal void Advance()
    {
        var clock = _world.Clock;
        // What begins to play meanwhile moves from the next frame on.
        var count = _playing.Count;
        for (var i = 0; i < count; i++)
        {
            var delta = _playing[i].IsRealTime ? clock.RealDelta : clock.Delta;
            if (delta > 0)
                _playing[i].Advance(delta);
        }
        _playing.RemoveAll(static system => !system.KeepPlaying());
    }
}
