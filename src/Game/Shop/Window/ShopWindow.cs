using System.Numerics;
using Zorvel.Data;
using Zorvel.Meta.Profile;
using Zorvel.Services.Analytics;
using Zorvel.Services.Currencies;
using Zorvel.Shop.Store;

namespace Zorvel.Shop.Window;

/// <summary>Keeps the shop's cards up to date while it is open, and sells what they offer.</summary>
public sealed class ShopWindow : UiComponent, IShopWindow
{
    [Inject] private readonly ShopServiceHandler _shop = null!;
    [Inject] private readonly FreeRewardedService _freeRewardedService = null!;
    [Inject] private readonly ProfileService _profileService = null!;
    [Inject] private readonly AnalyticsService _analyticsService = null!;
    [Inject] private readonly HardCurrencyService _gems = null!;
    [Inject] private readonly BossKeysCurrencyService _keys = null!;

    public bool IsOpen { get; private set; }

    public required ShopViewConfig Views { get; init; }

    public required ShopCarouselHandler CarouselHandler { get; init; }

    public required ShopGroupHandler GroupHandler { get; init; }

    public required RectNode Overlay { get; init; }

    public ShopStock Stock { get; private set; } = null!;

    public void Initialize(Container container)
    {
        Stock = container.Create<ShopStock>(container.Create<ShopFactory>(Views));
        Stock.Fill(CarouselHandler.Node);
        CarouselHandler.Setup(Stock);
        _freeRewardedService.OnNextDayStarted += Refresh;
    }

    /// <param name="isForceShowed">By the game, not by the player.</param>
    public void Open(bool isForceShowed)
    {
        IsOpen = true;
        Refresh();
        CarouselHandler.LeaveEmptyPage();
        _analyticsService.TrackShopOpened(isForceShowed);
        foreach (var place in Stock.Cards)
            place.Card.TrackRewardOffer();
    }

    public void Close() => IsOpen = false;

    public void Refresh()
    {
        if (!IsOpen)
            return;
        foreach (var (card, product, _) in Stock.Cards)
            card.Refresh(this, product);
        GroupHandler.Refresh(Stock.ViewData);
        CarouselHandler.RefreshNotifications();
    }

    public async Task<bool> OnPurchase(ShopData data, Vector2 buttonPosition, PlaceType placeType)
    {
        var isBought = await _shop.ProcessPurchase(data, PurchaseConst.SHOP_WINDOW);
        if (isBought && !IsGone)
        {
            AddExpWithVisual(placeType, buttonPosition);
            FlyToCounter(data, buttonPosition).Forget();
        }
        Refresh();
        return isBought;
    }

    protected override void OnDestroy()
    {
        Close();
        _freeRewardedService.OnNextDayStarted -= Refresh;
    }

    private void AddExpWithVisual(PlaceType placeType, Vector2 position) => _profileService.AddExpWithVisual(placeType, position, isLocal: false).Forget();

    private Task FlyToCounter(ShopData bought, Vector2 from) => !IsOpen ? Task.CompletedTask : bought.Type switch
    {
        ShopType.GemsCurrency or ShopType.RewardGems => _gems.SpawnGemForShop(from, bought.Count),
        ShopType.BossKeyCurrency => _keys.SpawnKeysForShop(from, bought.Count),
        _ => Task.CompletedTask,
    };
}
