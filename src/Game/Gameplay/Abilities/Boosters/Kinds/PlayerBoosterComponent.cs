using System.Numerics;
using Zorvel.Data;

namespace Zorvel.Gameplay.Abilities.Boosters;

/// <summary>The hero throws a grenade.</summary>
public sealed class PlayerBoosterComponent : BaseBoosterComponent
{
    [Inject] private readonly Container _container = null!;

    private Node? _roadEffectsParent;
    private float _boosterPower;

    public required Template BoosterTemplate { get; init; }

    /// <summary>The grenade leaves it to its right.</summary>
    public required Node SpawnBoosterPoint { get; init; }

    /// <summary>The speed of what carries it goes into the throw.</summary>
    public required Collider PlayerCollider2D { get; init; }

    /// <summary>None for the look of the template.</summary>
    public Sprite? Skin { get; set; }

    public void Initialize(Node? roadEffectsParent) => _roadEffectsParent = roadEffectsParent;

    public void SetBoosterDamage(float boosterPower) => _boosterPower = boosterPower;

    public override Task<bool> Activate(BoosterType type)
    {
        var grenade = _container.Spawn<PlayerBoosterProjectile>(BoosterTemplate, null, SpawnBoosterPoint.Position, SpawnBoosterPoint.Rotation);
        grenade.Init(new BoosterDamageData(_boosterPower, type, new WeaponData()), _roadEffectsParent);
        grenade.Look.Sprite = Skin ?? grenade.Look.Sprite;
        grenade.SourceVelocity = PlayerCollider2D.Body?.Velocity ?? Vector2.Zero;
        return base.Activate(type);
    }
}
