namespace Engine;

/// <summary>Bodies, colliders, contacts and queries.</summary>
public sealed class Physics
{
    private readonly World _world;

    internal Physics(World world) => _world = world;

    internal void Step()
    {
    }
}
