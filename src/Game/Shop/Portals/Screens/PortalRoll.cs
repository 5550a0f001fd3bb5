using Zorvel.Data;

namespace Zorvel.Shop.Portals;

/// <summary>One opening of a portal, as the player has asked for it.</summary>
/// <param name="ForReward">A video or a ticket has paid for it.</param>
public readonly record struct PortalRoll(PortalType PortalType, LootBoxSizeType Size, bool ForReward);
