using Zorvel.Gameplay.Combat;

namespace Zorvel.Content.Scenery;

/// <summary>Lets drops fly from somebody's head while his life hangs by a thread.</summary>
public sealed class Sweating : Component, IUpdate
{
    private const float Worried = 0.5f;

    private HealthComponent _health = null!;

    public required ParticleSystem Drops { get; init; }

    public void Update() =>
        Drops.Emits = _health.IsAlive && _health.Health < _health.CurrentFullHealth * Worried;

    protected override void OnCreate() => _health = Node.Need<HealthComponent>();
}
