using System.Numerics;
using Zorvel.Data;
using Zorvel.Gameplay.Combat;
using Zorvel.Gameplay.Level;
using Zorvel.Gameplay.Weapons;
using Zorvel.Services.Audio;

namespace Zorvel.Gameplay.Abilities.Boosters;

/// <summary>A booster that throws things. Buffs make it throw more, and add to what a hit does.</summary>
public abstract class ThrowingBoosterComponent : BlockWeaponBoosterComponent
{
    private readonly Dictionary<int, Action<Healthable>> _buffs = [];

    [Inject] private readonly Container _container = null!;

    public required Template BoosterTemplate { get; init; }

    /// <summary>What is thrown leaves it to its right.</summary>
    public required Node SpawnBoosterPoint { get; init; }

    /// <summary>What mechanisms of this booster are made from.</summary>
    public BoosterMechanismData MechanismData { get; private set; } = null!;

    protected IBoosterMechanism Mechanism { get; private set; } = null!;

    /// <summary>How many it throws without buffs.</summary>
    protected virtual int Count => 1;

    public override void Initialize(BlockWeapon blockWeapon, EffectsHolder? roadEffectsParent)
    {
        base.Initialize(blockWeapon, roadEffectsParent);
        MechanismData = new BoosterMechanismData(
            _container, blockWeapon, BoosterTemplate, SpawnBoosterPoint, roadEffectsParent?.RoadHitBulletEffectRoot, _buffs, Count);
        Mechanism = CreateMechanism();
    }

    /// <summary>The action runs on every enemy that is hit, also by what already flies; it takes the place of one with the same id.</summary>
    public void AttachBuff(int id, Action<Healthable> action) => _buffs[id] = action;

    /// <summary>From the next throw on.</summary>
    public void ReplaceMechanism(IBoosterMechanism mechanism) => Mechanism = mechanism;

    public override Task<bool> Activate(BoosterType type)
    {
        Throw(type);
        return base.Activate(type);
    }

    protected abstract IBoosterMechanism CreateMechanism();

    protected virtual void Throw(BoosterType type) => Mechanism.Play(new BoosterPower(GetAttackPower(type)));
}

/// <summary>Throws a blade through the crowd.</summary>
public sealed class SawBoosterComponent : ThrowingBoosterComponent
{
    protected override IBoosterMechanism CreateMechanism() => new DoubleSawBoosterMechanism(MechanismData, Count, extraDamageFactor: 1);
}

/// <summary>Sends a wall of current down the road.</summary>
public sealed class ShockerBoosterComponent : ThrowingBoosterComponent
{
    protected override IBoosterMechanism CreateMechanism() => new MultipleShockerBoosterMechanism(MechanismData, extraDamageFactor: 1);
}

/// <summary>Throws a pair of boomerangs, which cut on their way out and on their way back.</summary>
public sealed class BoomerangBoosterComponent : ThrowingBoosterComponent
{
    [Inject] private readonly IAudioService _audioService = null!;

    protected override int Count => 2;

    protected override IBoosterMechanism CreateMechanism() =>
        new MultipleBoomerangBoosterMechanism(MechanismData, extraDamageFactor: 1, extraBulletsCount: 0);

    protected override void Throw(BoosterType type)
    {
        _audioService.PlaySound(WeaponSoundType.BoomerangBoosterAttack, mixerType: MixerType.SFX);
        base.Throw(type);
    }
}

/// <summary>Keeps the place from which a weapon throws turned to the road: low blocks throw far and flat, high ones into the crowd below.</summary>
public sealed class ThrowAim : Component, IUpdate
{
    private const float Farthest = 9.5f;
    private const float Nearest = 2.5f;

    public void Update()
    {
        var height = Node.Position.Y - WorldConstants.TopRoadYForBlow;
        Node.Rotation = Angles.Of(new Vector2(Math.Max(Farthest - height, Nearest), -Math.Max(height, 0)));
    }
}
