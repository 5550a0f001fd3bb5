using Zorvel.Config;
using Zorvel.Data;
using Zorvel.Gameplay.Abilities.Boosters;
using Zorvel.Gameplay.Abilities.Buffs;
using Zorvel.Gameplay.Level;
using Zorvel.Gameplay.Stats;
using Zorvel.Gameplay.Towers;

namespace Zorvel.Gameplay.Weapons;

/// <summary>Arms the blocks of one mode's tower.</summary>
public sealed class WeaponService(
    WeaponFactory weaponFactory, BlocksProgressHandler savedTower, IZorvelRuntimeService runtimeService,
    IBoosterService boosterService, IBuffService buffService)
{
    /// <summary>Arms a block with a weapon that was just bought.</summary>
    public void CreateNewWeapon(Block block, WeaponType weaponType)
    {
        block.BlockData.weaponData = new WeaponData { weaponType = weaponType };
        CreateWeapon(block);
        savedTower.UpdatePrefs();
    }

    /// <summary>Makes the weapon of which the block's record tells, and mounts it.</summary>
    public void CreateWeapon(Block block)
    {
        var weapon = weaponFactory.SpawnWeapon(block.BlockData.weaponData!);
        block.AttachWeapon(weapon, runtimeService.Level.Tower.Node);
        boosterService.Add(weapon.BoosterType, weapon.BoosterComponent);
        weapon.BoosterComponent.Initialize(weapon, runtimeService.Level.CurrentLvl.RoadEffectsPool);
        buffService.ApplyWeaponBuff(weapon);
    }
}

/// <summary>Makes weapons from the template of their kind and evolution level.</summary>
public sealed class WeaponFactory(
    Container container, WeaponConfigList weaponConfigList, WeaponTemplates templates, WeaponConfigService weaponConfigService, WeaponWorth worth)
{
    public BlockWeapon SpawnWeapon(WeaponData weaponData)
    {
        var template = templates.ByName[weaponConfigList.GetWeaponLevelConfig(weaponData.weaponType, weaponData.level)];
        var attack = weaponConfigService.GetWeaponLevelUpgradeConfig(weaponData.weaponType, weaponData.level);
        var weapon = container.Spawn<BlockWeapon>(template);
        weapon.Init(weaponData);
        weapon.Construct(0, attack.CritChance, attack.CritDamageScale, attack.AttackTime, attack.ReloadTime);
        weapon.InitAttack();
        weapon.WeaponStats.AttackPower.AddModifier(new LevelModifier(worth.GetAttackPowerByWeapon(weaponData)));
        return weapon;
    }
}

/// <summary>The weapons of every kind and evolution level, by the names that the tables use. The scene of a mode binds them.</summary>
public sealed record WeaponTemplates(IReadOnlyDictionary<string, Template> ByName);
