using System.Numerics;

namespace Zorvel.Gameplay.Cameras;

/// <summary>Sits on the main camera for one level and moves its rig along the road, always at one height.</summary>
public sealed class CameraFollow : Component, IUpdate
{
    private const float SmoothTime = 0.1f;

    [Inject] private readonly CameraFollowService _cameraFollowService = null!;

    private float _height;

    private Node Rig => Node.Parent ?? Node;

    private Vector2 TargetPosition => new(_cameraFollowService.ShownTargetPos.X + _cameraFollowService.XOffset, _height);

    /// <summary>Goes there at once.</summary>
    public void ForceUpdateCameraPosition() => Rig.Position = TargetPosition;

    public void Update()
    {
        var velocity = new Vector2(_cameraFollowService.TargetVelocity, 0);
        Rig.Position = Approach.Smoothly(Rig.Position, TargetPosition, ref velocity, SmoothTime, World.Clock.Delta);
    }

    protected override void OnStart() => _height = Rig.Position.Y;
}
