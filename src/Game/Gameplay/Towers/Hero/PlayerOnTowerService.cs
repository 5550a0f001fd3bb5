/*
 * Replaces the hero when a level needs a new one: CreateNew destroys the last, has the factory
 * build and set up the next, and shares it through CurrentPlayerOnTower and HeroStats. The booster
 * is registered after that, and OnPlayerCreated comes last.
 */
using Zorvel.Data;
using Zorvel.Gameplay.Abilities.Boosters;
using Zorvel.Gameplay.Combat;
using Zorvel.Gameplay.Level;
using Zorvel.Services;

namespace Zorvel.Gameplay.Towers;

/// <summary>Keeps the one hero of a mode.</summary>
public sealed class PlayerOnTowerService(PlayerOnTowerFactory playerOnTowerFactory, IBoosterService boosterService, HeroStats stats)
{
    public event Action? OnPlayerCreated;

    public PlayerOnTower? CurrentPlayerOnTower { get; private set; }

    /// <summary>Makes a hero for a new level; the last one goes.</summary>
    public PlayerOnTower CreateNew(Node parent, EffectsHolder? roadEffectsHolder)
    {
        // On the first call there is no hero yet, so nothing is destroyed.
        CurrentPlayerOnTower?.Node.Destroy();
        // Both references change before the event, so its handlers already read the new hero, also
        // through the stats.
        var player = CurrentPlayerOnTower = stats.Hero = playerOnTowerFactory.CreatePlayer(parent, roadEffectsHolder);
        if (player.PlayerBoosterComponent is { } booster)
            boosterService.Add(player.PlayerWeapon.BoosterType, booster);
        OnPlayerCreated?.Invoke();
        return player;
    }
}

/// <summary>Makes the hero for a level.</summary>
public sealed class PlayerOnTowerFactory(PlayerOnTowerConfig config, TowerTemplates templates, Container container)
{
    public PlayerOnTower CreatePlayer(Node parent, EffectsHolder? roadEffectsHolder)
    {
        var player = container.Spawn<PlayerOnTower>(templates.Hero, parent);
        player.PlayerWeapon.Construct(
            config.startAttackPower, config.critChance, config.critDamageScale, config.attackTime, config.reloadTime);
        player.PlayerWeapon.InitAttack();
        player.SetRoadEffectsParent(roadEffectsHolder);
        player.Node.Need<SortingGroupComponent>().SetSortingOrder(OrderInLayerConstants.PlayerOnTower);
        // The bar's order is the hero's own plus an offset, so it moves along when the hero's
        // constant changes.
        player.HealthView.HealthBar?.SetSortingOrder(OrderInLayerConstants.PlayerOnTower + OrderInLayerConstants.HealthBars);
        player.InitHealth(config.startHealth);
        return player;
    }
}
