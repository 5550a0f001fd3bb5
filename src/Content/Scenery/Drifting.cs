namespace Zorvel.Content.Scenery;

/// <summary>Lets a cloud pass slowly to the left; once it is gone it comes back on the right.</summary>
/// <param name="speed">Units a second.</param>
/// <param name="reach">How far from the middle it is out of sight.</param>
public sealed class Drifting(float speed, float reach) : Component, IUpdate
{
    public void Update()
    {
        var x = Node.LocalPosition.X - speed * World.Clock.Delta;
        Node.LocalPosition = Node.LocalPosition with { X = x < -reach ? x + 2 * reach : x };
    }
}
