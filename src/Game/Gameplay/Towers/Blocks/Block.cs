using System.Numerics;
using Zorvel.Data;
using Zorvel.Gameplay.Combat;
using Zorvel.Gameplay.Level;
using Zorvel.Gameplay.Stats;
using Zorvel.Gameplay.Weapons;

namespace Zorvel.Gameplay.Towers;

/// <summary>One block of the player's tower. Its own place is the middle of its bottom.</summary>
public sealed class Block : Healthable
{
    public const string AddClip = "add";
    public const string DestroyClip = "destroy";
    public const string UpgradeClip = "upgrade";

    private const float SecondsToDie = 0.15f;
    private const float LastStandPart = 0.1f;
    private const float LastStandSeconds = 1;

    /// <summary>First thing when it dies; the block itself goes a moment later.</summary>
    public event Action? OnPreDied;

    /// <summary>The saved record of this block: what is saved and what stands are one.</summary>
    public BlockData BlockData { get; set; } = new();

    public BlockWeapon? CurrentWeapon { get; private set; }

    public required SpriteView MainSprite { get; init; }

    /// <summary>The pictures of all levels, by name.</summary>
    public required IReadOnlyDictionary<string, Sprite> Pictures { get; init; }

    public required Node AttachWeaponPoint { get; init; }

    /// <summary>Enabled, it lifts the whole block before everything else, as while a finger carries it.</summary>
    public required SortingGroup GeneralSortingGroup { get; init; }

    public SortingGroupComponent ContentSortingGroup => field ??= Node.Need<SortingGroupComponent>();

    public WeaponBasicEffectsComponent WeaponEffectsComponent => field ??= Node.Need<WeaponBasicEffectsComponent>();

    public Bounds Bounds => MainSprite.Bounds;

    /// <summary>Where the next block stands.</summary>
    public Vector2 TopPos => Node.Position + new Vector2(0, Height);

    internal float Height => DamageColliderComponent.DamageCollider?.Bounds.Height ?? 0;

    /// <summary>Takes over the picture and the full health of a level.</summary>
    public void SetBlockLevel(string picture, float maxHealth)
    {
        MainSprite.Sprite = Pictures[picture];
        HealthComponent.SetMaxHealth(maxHealth);
    }

    public void AttachWeapon(BlockWeapon weapon, Node root)
    {
        CurrentWeapon = weapon;
        weapon.Node.SetParent(AttachWeaponPoint);
        weapon.Node.LocalPosition = Vector2.Zero;
        weapon.SetTowerTransform(root);
        OrderWeapon();
        PlayAttachWeaponAnimation();
        weapon.BoosterComponent.BoosterStarted += CheckToStartInvulnerable;
    }

    public void UpgradeWeapon(float attackPower)
    {
        CurrentWeapon?.WeaponStats.AttackPower.AddModifier(new LevelModifier(attackPower));
        PlayUpgradeWeaponAnimation();
    }

    public void RemoveWeapon()
    {
        CurrentWeapon?.Node.Destroy();
        CurrentWeapon = null;
    }

    public void RefreshSortingOrder(int i)
    {
        ContentSortingGroup.SetSortingOrder(OrderInLayerConstants.Blocks + i);
        HealthView.HealthBar?.SetSortingOrder(OrderInLayerConstants.Blocks + OrderInLayerConstants.HealthBars + i);
        OrderWeapon();
    }

    public void PlayAddBlockAnimation() => Play(AddClip);

    public void PlayDestroyBlockAnimation() => Play(DestroyClip);

    public void PlayUpgradeBlockAnimation() => Play(UpgradeClip);

    public void PlayAttachWeaponAnimation() => WeaponEffectsComponent.PlayAttachNewWeaponEffect(this);

    public void PlayUpgradeWeaponAnimation() => WeaponEffectsComponent.PlayUpgradeWeaponEffect(this);

    protected override void DiedAction(DamageData lastDamageData)
    {
        OnPreDied?.Invoke();
        CurrentWeapon?.StopSounds();
        RemoveWeapon();
        DieLater(lastDamageData).Forget();
    }

    protected override void OnDestroy()
    {
        base.OnDestroy();
        OnPreDied = null;
    }

    private async Task DieLater(DamageData lastDamageData)
    {
        await World.Waits.Seconds(SecondsToDie, DestroyToken);
        base.DiedAction(lastDamageData);
        Node.SetActive(false);
    }

    private void Play(string clip) => Node.Need<ClipPlayer>().Play(clip);

    private void OrderWeapon() =>
        CurrentWeapon?.SortingGroupComponent.SetSortingOrder(
            ContentSortingGroup.SortingOrder + OrderInLayerConstants.BlockWeaponStep);

    /// <summary>A block that is nearly lost gets a moment's rest when its weapon's booster starts.</summary>
    private void CheckToStartInvulnerable()
    {
        if (HealthComponent.Health / HealthComponent.CurrentFullHealth < LastStandPart)
            Node.Need<InvulnerabilityHandler>().StartInvulnerability(LastStandSeconds);
    }
}

/// <summary>Lets a block crack as it wears out.</summary>
public sealed class BlockCracks : Component
{
    private const int LightDamagePercent = 70;
    private const int HeavyDamagePercent = 35;

    private HealthComponent _health = null!;

    public required Node LightCracks { get; init; }

    public required Node HeavyCracks { get; init; }

    protected override void OnCreate()
    {
        _health = Node.Need<HealthComponent>();
        _health.Health.OnValueChanged += Show;
    }

    private void Show(float health)
    {
        LightCracks.SetActive(_health.HealthPercent is < LightDamagePercent and >= HeavyDamagePercent);
        HeavyCracks.SetActive(_health.HealthPercent < HeavyDamagePercent);
    }
}

/// <summary>Lets a weapon swell when it is mounted or improved.</summary>
public sealed class WeaponBasicEffectsComponent : Component
{
    private const float AttachScale = 1.4f;
    private const float AttachSeconds = 0.2f;
    private const float UpgradeScale = 1.2f;
    private const float UpgradeSeconds = 0.12f;

    private Sequence? _weaponPumpSeq;

    public ParticleSystem? AttachNewWeaponParticle { get; init; }

    public void PlayAttachNewWeaponEffect(Block block)
    {
        AttachNewWeaponParticle?.Play();
        PumpWeapon(block, AttachScale, AttachSeconds);
    }

    public void PlayUpgradeWeaponEffect(Block block) => PumpWeapon(block, UpgradeScale, UpgradeSeconds);

    /// <summary>Swells the faster the larger the weapon still is from the last time.</summary>
    public void PumpWeapon(Block block, float targetScale, float duration)
    {
        ResetSequence();
        if (block.CurrentWeapon?.Node is not { } weapon)
            return;
        var part = (targetScale - weapon.LocalScale.X) / (targetScale - 1);
        _weaponPumpSeq = World.Tweens.Sequence()
            .Append(weapon.TweenScale(targetScale, part * duration).Ease(Ease.InOutSine))
            .Append(weapon.TweenScale(1, duration).Ease(Ease.InOutSine))
            .LinkedTo(weapon);
    }

    public void ResetSequence() => _weaponPumpSeq?.Kill();
}
