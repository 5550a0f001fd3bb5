using Zorvel.Config;
using Zorvel.Data;
using Zorvel.Gameplay.Stats;

namespace Zorvel.Gameplay.Weapons;

/// <summary>Makes weapons from the template of their kind and evolution level.</summary>
public sealed class WeaponFactory(
    Container container, WeaponConfigList weaponConfigList, WeaponTemplates templates, WeaponConfigService weaponConfigService)
{
    /// <param name="attackPower">What its level and stage give to its attack.</param>
    public BlockWeapon SpawnWeapon(WeaponData weaponData, int attackPower)
    {
        var template = templates.ByName[weaponConfigList.GetWeaponLevelConfig(weaponData.weaponType, weaponData.level)];
        var attack = weaponConfigService.GetWeaponLevelUpgradeConfig(weaponData.weaponType, weaponData.level);
        var weapon = container.Spawn<BlockWeapon>(template);
        weapon.Init(weaponData);
        weapon.Construct(0, attack.CritChance, attack.CritDamageScale, attack.AttackTime, attack.ReloadTime);
        weapon.InitAttack();
        weapon.WeaponStats.AttackPower.AddModifier(new LevelModifier(attackPower));
        return weapon;
    }
}
