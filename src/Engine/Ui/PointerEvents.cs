namespace Engine;

/// <summary>Brings presses, drags and clicks to the elements under the pointer.</summary>
public sealed class PointerEvents
{
    private readonly World _world;

    internal PointerEvents(World world) => _world = world;

    internal void Dispatch()
    {
    }
}
