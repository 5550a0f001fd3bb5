using Zorvel.Data;
using Zorvel.Gameplay.Towers;
using Zorvel.Shop.Equipment;

namespace Zorvel.Shop;

/// <summary>Gives each hero of a mode the grenade that the player wears.</summary>
public sealed class PlayerStuffHandler(PlayerStuffService stuffService, PlayerOnTowerService heroes) : IInitializable
{
    public void Initialize()
    {
        stuffService.OnAppliedStuffUpdated += UpdateStuff;
        heroes.OnPlayerCreated += UpdateStuff;
    }

    public void UpdateStuff() =>
        heroes.CurrentPlayerOnTower?.PlayerBoosterComponent?.SetBoosterDamage(stuffService.GetStuffEffect(PlayerStuffType.Booster));
}
