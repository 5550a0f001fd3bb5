namespace Engine;

/// <summary>Keys and the primary pointer as they are in this frame.</summary>
public sealed class Input
{
    private readonly World _world;

    internal Input(World world) => _world = world;

    internal void NextFrame()
    {
    }
}
