/*
 * Each frame turns the shown movement since the last frame into wheel rotation.
 */
namespace Zorvel.Gameplay.Towers;

/// <summary>Turns the wheels as far as the tower rolls.</summary>
public sealed class WheelsRotation : Component, IUpdate
{
    private float _lastX;

    public required Node[] Wheels { get; init; }

    public required float Diameter { get; init; }

    private float X => Get<Body>()?.ShownPosition.X ?? Node.Position.X;

    public void Update()
    {
        var x = X;
        // Rolling one circumference, Diameter times pi, gives 360 degrees; moving right lowers the
        // angle.
        var turn = (x - _lastX) / (Diameter * MathF.PI) * 360;
        _lastX = x;
        foreach (var wheel in Wheels)
            wheel.LocalRotation = (wheel.LocalRotation - turn) % 360;
    }

    /// <summary>
    /// Without this, the first frame would count the distance from 0.
    /// </summary>
    protected override void OnStart() => _lastX = X;
}
