using Zorvel.Data;

namespace Zorvel.Shop.Portals;

/// <summary>Rolls the portals. What it returns is the player's already.</summary>
public interface ILootBoxService
{
    LootBoxChancesConfig ChancesConfig { get; }

    /// <param name="callback">Called whenever the bar of the portal level is full.</param>
    List<PlayerStuffData> RollStuff(int rollsCount, Action? callback);

    List<WeaponLevelingDetailsReward> RollWeaponDetails(int rollsCount);
}
