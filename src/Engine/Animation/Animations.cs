namespace Engine;

/// <summary>All running animators; their clip events come after all poses.</summary>
public sealed class Animations
{
    private readonly World _world;

    internal Animations(World world) => _world = world;

    internal void Advance()
    {
    }
}
