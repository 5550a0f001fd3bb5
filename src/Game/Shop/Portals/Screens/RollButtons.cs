using Zorvel.Data;

namespace Zorvel.Shop.Portals;

/// <summary>The two buttons under a portal. The big one grows to the largest size that the player can pay.</summary>
public sealed class RollButtons : UiComponent
{
    [Inject] private readonly PortalService _portals = null!;

    public required ShopPurchaseButton BuySmallButton { get; init; }

    public required ShopPurchaseButton BuyBigButton { get; init; }

    public void Refresh(PortalType portalType, Action<PortalRoll> callback)
    {
        var bigSize = _portals.CanPurchaseLootBox(portalType, LootBoxSizeType.X1000) ? LootBoxSizeType.X1000
            : _portals.CanPurchaseLootBox(portalType, LootBoxSizeType.X100) ? LootBoxSizeType.X100
            : LootBoxSizeType.Big;
        BuySmallButton.Refresh(portalType, LootBoxSizeType.Small, callback);
        BuyBigButton.Refresh(portalType, bigSize, callback);
    }

    /// <summary>Whichever button asked for the video.</summary>
    public void StopRewardLoading() => BuySmallButton.StopRewardLoading();

    public void TrackRewardOffer()
    {
        BuySmallButton.TrackRewardOffer();
        BuyBigButton.TrackRewardOffer();
    }
}
