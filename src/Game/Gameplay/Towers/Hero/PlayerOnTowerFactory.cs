/*
 * Spawns the hero from its template and readies it in one call: weapon values from the config,
 * then the attack, effects root, drawing order and health.
 */
using Zorvel.Data;
using Zorvel.Gameplay.Combat;
using Zorvel.Gameplay.Level;

namespace Zorvel.Gameplay.Towers;

/// <summary>Makes the hero for a level.</summary>
public sealed class PlayerOnTowerFactory(PlayerOnTowerConfig config, TowerTemplates templates, Container container)
{
    public PlayerOnTower CreatePlayer(Node parent, EffectsHolder? roadEffectsHolder)
    {
        var player = container.Spawn<PlayerOnTower>(templates.Hero, parent);
        player.PlayerWeapon.Construct(
            config.startAttackPower, config.critChance, config.critDamageScale, config.attackTime, config.reloadTime);
        player.PlayerWeapon.InitAttack();
        // The holder may be null: the booster then gets a null root, and a hero without a booster
        // skips this.
        player.SetRoadEffectsParent(roadEffectsHolder);
        player.Node.Need<SortingGroupComponent>().SetSortingOrder(OrderInLayerConstants.PlayerOnTower);
        player.HealthView.HealthBar?.SetSortingOrder(OrderInLayerConstants.PlayerOnTower + OrderInLayerConstants.HealthBars);
        player.InitHealth(config.startHealth);
        return player;
    }
}
