namespace Zorvel.Gameplay.Weapons;

/// <summary>Spins blades up, and lets them run down.</summary>
public sealed class BladesRotation : Component, IUpdate
{
    private const float SecondsToFullSpeed = 0.7f;

    private float _speed;

    /// <summary>With the speed of each in degrees a second.</summary>
    public required IReadOnlyList<(Node Blade, float Speed)> Blades { get; init; }

    public bool IsOn { get; set; }

    public void Update()
    {
        var delta = World.Clock.Delta;
        _speed = Math.Clamp(_speed + (IsOn ? delta : -delta) / SecondsToFullSpeed, 0, 1);
        if (_speed == 0)
            return;
        foreach (var (blade, speed) in Blades)
            blade.LocalRotation = Angles.Positive(blade.LocalRotation + speed * _speed * delta);
    }
}
