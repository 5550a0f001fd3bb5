namespace Zorvel.Gameplay.Enemies;

/// <summary>Measures how far a boss has walked.</summary>
public sealed class BossDistanceDeltaChecker(Node boss)
{
    private float _lastHorizontalPos = boss.Position.X;

    /// <summary>Since it was asked last; below 0 on the way to the tower.</summary>
    public float GetDistanceDelta()
    {
        var delta = boss.Position.X - _lastHorizontalPos;
        _lastHorizontalPos = boss.Position.X;
        return delta;
    }
}
