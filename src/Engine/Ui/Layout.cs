namespace Engine;

/// <summary>Gives canvas elements their places and sizes.</summary>
public sealed class Layout
{
    private readonly World _world;

    internal Layout(World world) => _world = world;

    internal void Rebuild()
    {
    }
}
