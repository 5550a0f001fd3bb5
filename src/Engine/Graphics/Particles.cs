namespace Engine;

/// <summary>All living particles.</summary>
public sealed class Particles
{
    private readonly World _world;

    internal Particles(World world) => _world = world;

    internal void Advance()
    {
    }
}
