namespace Engine;

/// <summary>All running tweens.</summary>
public sealed class Tweens
{
    private readonly World _world;

    internal Tweens(World world) => _world = world;

    internal void Advance()
    {
    }
}
