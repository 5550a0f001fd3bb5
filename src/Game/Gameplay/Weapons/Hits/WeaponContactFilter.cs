/*
 * Maps the kind of target that a shot may meet to the physics layers that its overlap query looks
 * at.
 */
namespace Zorvel.Gameplay.Weapons;

/// <summary>What a shot can meet.</summary>
public enum WeaponLayersType
{
    onlyEnemy = 0,
    enemyWithRoads = 1,
    enemyWithBottomRoads = 2,
    playerTower = 3,
}

public static class WeaponContactFilter
{
    public static ContactFilter For(WeaponLayersType layersType)
    {
        var enemies = PlayerLayers.EnemyFilter.Layers;
        // enemyWithBottomRoads has no arm of its own: it takes the last one, enemies plus Road1,
        // as any unlisted value would. playerTower leaves the enemy layers out.
        return new ContactFilter(layersType switch
        {
            WeaponLayersType.onlyEnemy => enemies,
            WeaponLayersType.enemyWithRoads => enemies | LayerMask.Of(PlayerLayers.Road1, PlayerLayers.Road2, PlayerLayers.Road3),
            WeaponLayersType.playerTower =>
                LayerMask.Of(PlayerLayers.PlayerTower, PlayerLayers.Road1, PlayerLayers.Road2, PlayerLayers.Road3),
            _ => enemies | LayerMask.Of(PlayerLayers.Road1),
        });
    }
}
