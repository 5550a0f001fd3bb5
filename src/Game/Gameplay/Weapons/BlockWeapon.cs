using Zorvel.Data;
using Zorvel.Framework.Extensions;
using Zorvel.Gameplay.Abilities.Boosters;
using Zorvel.Gameplay.Combat;
using Zorvel.Services.Audio;

namespace Zorvel.Gameplay.Weapons;

/// <summary>A weapon on a block of the tower. The tower starts, stops and resets all of them together.</summary>
public abstract class BlockWeapon : Weapon
{
    private const float SlowestTempo = 0.8f;
    private const float FastestTempo = 1.2f;

    [Inject] private readonly WeaponLoopSounds _loopSounds = null!;

    private float _defaultWeaponSpeed = 1;
    private WeaponDamageData? _hit;
    private BoosterDamageData? _boostedHit;

    public WeaponData WeaponData { get; private set; } = null!;

    public abstract WeaponType WeaponType { get; }

    /// <summary>The special attack that the player can buy for it.</summary>
    public BlockWeaponBoosterComponent BoosterComponent => field ??= Node.Need<BlockWeaponBoosterComponent>();

    public SortingGroupComponent SortingGroupComponent => field ??= Node.Need<SortingGroupComponent>();

    /// <summary>Its booster attacks in its place, and lets it go on by itself afterwards.</summary>
    public bool IsBoosted { get; private set; }

    /// <summary>The tower that carries it.</summary>
    public Node? TowerTransform { get; private set; }

    /// <summary>Its own tempo, so that two weapons of a kind never fire in step.</summary>
    public float WeaponRandomSpeed { get; private set; } = 1;

    protected override WeaponAnimator WeaponAnimator => field ??= Node.Need<WeaponAnimator>();

    protected WeaponLoopSounds LoopSounds => _loopSounds;

    public void Init(WeaponData weaponData)
    {
        WeaponData = weaponData;
        _defaultWeaponSpeed = RandomExtensions.GetRandom(SlowestTempo, FastestTempo);
        ReturnBaseSpeed();
    }

    public override void InitAttack()
    {
        BoosterComponent.BoosterStarted += () => IsBoosted = true;
        BoosterComponent.BoosterStarted += OnBoosterComponentStarted;
        BoosterComponent.BoosterFinished += () => IsBoosted = false;
        BoosterComponent.BoosterFinished += OnBoosterComponentFinished;
    }

    public void SetTowerTransform(Node towerTrans) => TowerTransform = towerTrans;

    public override WeaponDamageData CreateDamageData(WeaponType weaponType)
    {
        var damageData = base.CreateDamageData(weaponType);
        damageData.WeaponData = WeaponData;
        return damageData;
    }

    public void OnGameStarted() => WeaponAnimator.OnGameStarted();

    public void OnGameFinished()
    {
        BoosterComponent.ForceDeactivate();
        ForceDeactivate();
    }

    /// <summary>Begins to fire, and goes on until it is told to end.</summary>
    public abstract void StartAttackFlow();

    public abstract void EndAttackFlow();

    /// <summary>Ends everything for good, with the battle.</summary>
    public abstract void ForceDeactivate();

    /// <summary>Returns to its rest aim.</summary>
    public abstract void ResetRotation();

    /// <summary>Before it is destroyed with its block.</summary>
    public virtual void StopSounds()
    {
    }

    /// <summary>For what hurts at once and a whole crowd: one record serves every hit, so nobody may keep it.</summary>
    protected DamageData InstantHit() => _hit == null ? _hit = CreateDamageData(WeaponType) : Roll(_hit);

    /// <inheritdoc cref="InstantHit"/>
    protected DamageData InstantBoostedHit()
    {
        _boostedHit ??= new BoosterDamageData(0, WeaponType.ToBoosterID(), WeaponData);
        _boostedHit.Damage = InstantHit().Damage;
        return _boostedHit;
    }

    /// <summary>The booster takes over from the weapon's own attack.</summary>
    protected abstract void OnBoosterComponentStarted();

    protected abstract void OnBoosterComponentFinished();

    /// <summary>A length of time in this weapon's own tempo.</summary>
    protected float GetRandomizedValue(float val) => WeaponRandomSpeed * val;

    /// <summary>All weapons of a kind keep step while their booster runs.</summary>
    protected void UnifySpeed() => SetSpeed(1);

    /// <summary>Half of the way to that.</summary>
    protected void SoftUnifySpeed() => SetSpeed((_defaultWeaponSpeed + 1) / 2);

    protected void ReturnBaseSpeed() => SetSpeed(_defaultWeaponSpeed);

    protected void InvokeActionAfterDelay(Action action, float delay)
    {
        StartRoutine(Later());

        IEnumerator<Pause> Later()
        {
            yield return Pause.Seconds(delay);
            action();
        }
    }

    private void SetSpeed(float speed)
    {
        WeaponRandomSpeed = speed;
        WeaponAnimator.SetAnimatorSpeed(speed);
    }
}
