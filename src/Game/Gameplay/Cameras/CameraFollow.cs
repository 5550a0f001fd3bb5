using System.Numerics;

namespace Zorvel.Gameplay.Cameras;

/// <summary>Sits on the main camera for one level and moves its rig along the road, always at one height.</summary>
public sealed class CameraFollow : Component, IUpdate
{
    private const float SmoothTime = 0.1f;

    /// <summary>Seen from the middle of the picture, the point that stays where it is while the camera comes closer: behind the tower, above its wheels.</summary>
    public static readonly Vector2 StillPoint = new(-3.14f, -1.43f);

    [Inject] private readonly CameraFollowService _cameraFollowService = null!;

    private Vector2 _position;

    private Node Rig => Node.Parent ?? Node;

    private Vector2 TargetPosition => new(_cameraFollowService.ShownTargetPos.X + _cameraFollowService.XOffset, 0);

    /// <summary>Goes there at once.</summary>
    public void ForceUpdateCameraPosition() => MoveTo(TargetPosition);

    public void Update()
    {
        var velocity = new Vector2(_cameraFollowService.TargetVelocity, 0);
        MoveTo(Approach.Smoothly(_position, TargetPosition, ref velocity, SmoothTime, World.Clock.Delta));
    }

    private void MoveTo(Vector2 position)
    {
        _position = position;
        var scale = 1 / _cameraFollowService.Closeness;
        Rig.LocalScale = new Vector2(scale);
        Rig.Position = position + StillPoint * (1 - scale);
    }
}
