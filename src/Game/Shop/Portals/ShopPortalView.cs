using Zorvel.Data;
using Zorvel.Framework.Ui;
using Zorvel.Shop.Window;

namespace Zorvel.Shop.Portals;

/// <summary>The portal's card in the shop. It brings its two windows along.</summary>
public sealed class ShopPortalView : UiComponent, IShopCard
{
    public required PortalGate Gate { get; init; }

    public required RollButtons RollButtons { get; init; }

    public required LootBoxProgressView ProgressView { get; init; }

    public required BaseButton InfoButton { get; init; }

    public required LootBoxRewardWindow RewardWindow { get; init; }

    public required ChancesInfoWindow ChancesWindow { get; init; }

    public void Refresh(ShopWindow shop, ShopData? product)
    {
        LayOver(shop.Overlay, RewardWindow);
        LayOver(shop.Overlay, ChancesWindow);
        RollButtons.Refresh(PortalType.Items, roll => OnPortalPurchase(roll, shop));
        ProgressView.Refresh();
    }

    public void TrackRewardOffer() => RollButtons.TrackRewardOffer();

    protected override void OnCreate() => InfoButton.OnClicked += () => ChancesWindow.Show();

    private void OnPortalPurchase(PortalRoll roll, ShopWindow shop)
    {
        RewardWindow.StartFlow(roll, shop.Refresh).Forget();
        TrackRewardOffer();
    }

    private static void LayOver(RectNode overlay, BaseWindow window)
    {
        if (window.Node.Parent == overlay)
            return;
        window.Node.SetParent(overlay);
        window.Rect.Filling().Scaled(1);
    }
}
