using Zorvel.Data;
using Zorvel.Framework.Extensions;
using Zorvel.Gameplay.Level;
using Zorvel.Gameplay.Stats;
using Zorvel.Gameplay.Weapons;

namespace Zorvel.Gameplay.Abilities.Boosters;

/// <summary>The booster of a weapon on the tower: as long as it runs, each hit of the weapon deals the booster's damage.</summary>
public class BlockWeaponBoosterComponent : BaseBoosterComponent
{
    [Inject] private readonly IBoosterDamage _boosterDamage = null!;

    protected IBoosterDamage BoosterDamage => _boosterDamage;

    protected BlockWeapon BlockWeapon { get; private set; } = null!;

    public virtual void Initialize(BlockWeapon blockWeapon, EffectsHolder? roadEffectsParent) => BlockWeapon = blockWeapon;

    public float GetAttackPower(BoosterType type) => _boosterDamage.GetDamage(type, BlockWeapon.WeaponData);

    /// <summary>The record of one shell or rocket, which may be critical.</summary>
    public BoosterDamageData CreateDamageDataForRocket(BoosterType type)
    {
        var stats = BlockWeapon.WeaponStats;
        var isCritical = RandomExtensions.GetRandom(0f, 1f) <= stats.CritChance.Value;
        var damage = GetAttackPower(type) * (isCritical ? stats.CritDamageScale.Value : 1);
        return new BoosterDamageData(damage, type, BlockWeapon.WeaponData) { IsCritical = isCritical };
    }

    /// <summary>One that is cut short leaves its damage on the weapon, which never fires again.</summary>
    public override async Task<bool> Activate(BoosterType type)
    {
        var attackPower = BlockWeapon.WeaponStats.AttackPower;
        var damage = new WeaponReplaceDamageModifier(GetAttackPower(type));
        attackPower.AddModifier(damage);
        SetView(true);
        if (!await base.Activate(type))
            return false;
        attackPower.RemoveModifier(damage);
        SetView(false);
        return true;
    }

    public override void ForceDeactivate()
    {
        SetView(false);
        base.ForceDeactivate();
    }

    private void SetView(bool state) => Get<BoosterViewComponent>()?.SetView(state);
}

/// <summary>How a weapon looks while its booster runs.</summary>
public sealed class BoosterViewComponent : Component
{
    private Material?[] _startMats = [];

    /// <summary>Makes the weapon glow.</summary>
    public required Material BoosterMaterial { get; init; }

    public required IReadOnlyList<SpriteView> SpriteRenderers { get; init; }

    public required ClipPlayer WindUp { get; init; }

    /// <summary>Each plays with all below it.</summary>
    public List<ParticleSystem> Effects { get; } = [];

    /// <summary>Seen only meanwhile.</summary>
    public List<Node> Marks { get; } = [];

    public void SetView(bool state)
    {
        for (var i = 0; i < SpriteRenderers.Count; i++)
            SpriteRenderers[i].Material = state ? BoosterMaterial : _startMats[i];
        Marks.ForEach(mark => mark.SetActive(state));
        Effects.ForEach(static effect => effect.Stop());
        if (!state)
            return;
        Effects.ForEach(static effect => effect.Play());
        WindUp.Play();
    }

    protected override void OnCreate() => _startMats = [.. SpriteRenderers.Select(static sprite => sprite.Material)];
}
