using Zorvel.Config;
using Zorvel.Data;
using Zorvel.Gameplay.Abilities.Boosters;
using Zorvel.Gameplay.Abilities.Buffs;
using Zorvel.Gameplay.Stats;
using Zorvel.Gameplay.Towers;
using Zorvel.Modes;
using Zorvel.Services;

namespace Zorvel.Gameplay.Weapons;

/// <summary>Makes the weapons of one mode's tower, and knows their attack, their prices and which kinds the player has met.</summary>
public sealed class WeaponService(
    WeaponConfigList weaponConfigList,
    WeaponFactory weaponFactory,
    WeaponConfigService weaponConfigService,
    WeaponLevelingService weaponLevelingService,
    IZorvelRuntimeService runtimeService,
    IGeneralProgressService generalProgressService,
    IBoosterService boosterService,
    IBuffService buffService) : IWeaponService, IOpenedWeapons
{
    [Inject] private readonly IWeaponInteractionSystem _weaponInteractionSystem = null!;
    [Inject] private readonly IWeaponKits _weaponKits = null!;

    /// <summary>A bought evolution, by the number of its block.</summary>
    public event Action<int, WeaponType>? OnNewEvoLvlOpened;

    public WeaponConfigList WeaponConfigList => weaponConfigList;

    public IReadOnlyList<WeaponType> AllWeaponTypes => WeaponTypes.All;

    public IReadOnlyList<WeaponType> AllOpenedWeaponTypes =>
    [
        .. AllWeaponTypes.Where(type =>
            _weaponKits.GetLevelToOpenWeapon(type) < generalProgressService.LevelShowNumber
            || _weaponKits.AlreadyUsedTypes.Contains(type)),
    ];

    public void CreateWeapon(BlockData blockData)
    {
        var weaponData = blockData.weaponData!;
        var weapon = weaponFactory.SpawnWeapon(weaponData, GetAttackPowerByWeapon(weaponData));
        _weaponInteractionSystem.AttachWeaponToTower(weapon, blockData);
        boosterService.Add(weapon.BoosterType, weapon.BoosterComponent);
        weapon.BoosterComponent.Initialize(weapon, runtimeService.CurrentLvl.RoadEffectsPool);
        buffService.ApplyWeaponBuff(weapon);
    }

    /// <summary>Arms a block with a weapon that was just bought.</summary>
    public void CreateNewWeapon(BlockData blockData, WeaponType weaponType)
    {
        blockData.weaponData = new WeaponData { weaponType = weaponType };
        CreateWeapon(blockData);
    }

    public WeaponUpgradePriceConfig GetUpgradePriceConfig(WeaponData weaponData) =>
        weaponConfigService.GetWeaponUpgradePriceConfig(weaponData.weaponType, weaponData.level);

    public int LastLevelByType(WeaponType weaponType) => weaponConfigList.LastLevelByType(weaponType);

    /// <summary>Without the account-wide level.</summary>
    public float GetCurrentDamage(WeaponData weaponData)
    {
        var attack = weaponConfigService.GetWeaponLevelUpgradeConfig(weaponData.weaponType, weaponData.level);
        return CalculateWeaponAttack(attack.StartAttackPower, attack.UpgradeCoef, weaponData.stage);
    }

    public int GetAttackPowerByWeapon(WeaponData weaponData) =>
        Round(GetCurrentDamage(weaponData) + weaponLevelingService.GetAdditionalBaseAttackValue(weaponData.weaponType));

    /// <summary>What boosters build on.</summary>
    public int GetBaseEvoAttackByWeapon(WeaponData weaponData) =>
        Round(weaponConfigService.GetWeaponLevelUpgradeConfig(weaponData.weaponType, weaponData.level).StartAttackPower);

    /// <summary>The attack after the next evolution, with the buffs that the weapon has.</summary>
    public int GetNextLvlAttackPower(WeaponData weaponData)
    {
        var type = weaponData.weaponType;
        var next = new WeaponData { weaponType = type, level = Math.Min(weaponData.level + 1, LastLevelByType(type)) };

        // Only a locked evolution comes with the next level of the kind.
        var attack = GetCurrentDamage(next) + (weaponLevelingService.CanPassEvolution(weaponData.level, type)
            ? weaponLevelingService.GetAdditionalBaseAttackValue(type)
            : weaponLevelingService.GetNextLvlAdditionalBaseAttackValue(type));
        return Round(FindWeapon(weaponData)?.WeaponStats.AttackPower.RecalculateWithCustomModifier(new LevelModifier(attack)) ?? attack);
    }

    /// <summary>The attack with all buffs; 0 if the weapon stands on no block.</summary>
    public int GetRealAttackPowerByWeapon(WeaponData weaponData) => Round(FindWeapon(weaponData)?.CurrentAttackPower ?? 0);

    public int SoftPriceForOpenNextLevel(float startPrice, float priceCoef, int stage) =>
        (int)(startPrice * MathF.Pow(priceCoef, stage));

    public int EvoPriceForOpenNextLevel(WeaponType weaponType, int weaponLevel) =>
        weaponConfigService.GetWeaponUpgradePriceConfig(weaponType, Math.Min(weaponLevel, LastLevelByType(weaponType))).EvolutionPrice;

    public void OpenNextLevel(int index, WeaponType weaponType) => OnNewEvoLvlOpened?.Invoke(index, weaponType);

    /// <summary>A weapon's attack at an upgrade stage.</summary>
    private static float CalculateWeaponAttack(float startPower, float coef, int stage)
    {
        for (; stage > 0; stage--)
            startPower *= coef;
        return startPower;
    }

    private static int Round(float attack) => (int)Math.Round((double)attack);

    /// <summary>The weapon on the block that holds this very record.</summary>
    private BlockWeapon? FindWeapon(WeaponData weaponData) =>
        runtimeService.Tower.Blocks.List.Find(block => block.BlockData.weaponData == weaponData)?.CurrentWeapon;
}
