namespace Zorvel.Gameplay.Towers;

/// <summary>A bursting block throws back the enemies around it, for a moment each time that its effect comes out of the pool.</summary>
public sealed class BlockDestroyedEffectArea : Component, IFixedUpdate
{
    private const float DestroyTime = 0.5f;

    private double _endsAt;

    public required AreaForce Force { get; init; }

    public void FixedUpdate() => Force.Enabled = World.Clock.Time < _endsAt;

    protected override void OnEnable() => _endsAt = World.Clock.Time + DestroyTime;
}
