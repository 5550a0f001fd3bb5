namespace Zorvel.Gameplay.Weapons;

public static class WeaponContactFilter
{
    public static ContactFilter For(WeaponLayersType layersType)
    {
        var enemies = PlayerLayers.EnemyFilter.Layers;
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
