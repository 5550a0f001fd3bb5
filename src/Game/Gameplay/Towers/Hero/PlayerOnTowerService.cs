using Zorvel.Gameplay.Abilities.Boosters;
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
        CurrentPlayerOnTower?.Node.Destroy();
        var player = CurrentPlayerOnTower = stats.Hero = playerOnTowerFactory.CreatePlayer(parent, roadEffectsHolder);
        if (player.PlayerBoosterComponent is { } booster)
            boosterService.Add(player.PlayerWeapon.BoosterType, booster);
        OnPlayerCreated?.Invoke();
        return player;
    }
}
