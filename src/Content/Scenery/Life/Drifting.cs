namespace Zorvel.Content.Scenery;

/// <summary>Lets a cloud pass slowly to the left; once it is gone it comes back on the right.</summary>
/// <param name="speed">Units a second.</param>
/// <param name="end">Where it is out of sight.</param>
/// <param name="way">How far to the right of that it comes back.</param>
public sealed class Drifting(float speed, float end, float way) : Component, IUpdate
{
    public void Update()
    {
        var x = Node.LocalPosition.X - speed * World.Clock.Delta;
        Node.LocalPosition = Node.LocalPosition with { X = x < end ? x + way : x };
    }
}
