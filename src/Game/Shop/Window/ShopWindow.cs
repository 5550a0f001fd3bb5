using System.Numerics;
using Zorvel.Config;
using Zorvel.Data;
using Zorvel.Services.Analytics;
using Zorvel.Services.Currencies;
using Zorvel.Shop.Store;

namespace Zorvel.Shop.Window;

/// <summary>Keeps the shop's cards up to date while it is open, and sells what they offer.</summary>
public sealed class ShopWindow : UiComponent
{
    [Inject] private readonly ShopServiceHandler _shop = null!;
    [Inject] private readonly FreeRewardedService _freeRewardedService = null!;
    [Inject] private readonly AnalyticsService _analyticsService = null!;
    [Inject] private readonly HardCurrencyService _gems = null!;
    [Inject] private readonly BossKeysCurrencyService _keys = null!;

    public bool IsOpen { get; private set; }

    public required ShopViewConfig Views { get; init; }

    public required ShopCarouselHandler CarouselHandler { get; init; }

    public required ShopGroupHandler GroupHandler { get; init; }

    /// <summary>Covers the page, for windows that open over the shelves.</summary>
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

    /// <summary>Brings all cards and badges up to date. A closed page waits with that until it opens.</summary>
    public void Refresh()
    {
        if (!IsOpen)
            return;
        foreach (var (card, product, _) in Stock.Cards)
            card.Refresh(this, product);
        GroupHandler.Refresh(Stock.ViewData);
        CarouselHandler.RefreshNotifications();
    }

    /// <summary>Ends when the player has seen what he got; whether he got anything.</summary>
    /// <param name="buttonPosition">What the player gets flies off from here.</param>
    /// <param name="placeType">Decides his experience for it.</param>
    public async Task<bool> OnPurchase(ShopData data, Vector2 buttonPosition, PlaceType placeType)
    {
        var isBought = await _shop.ProcessPurchase(data, PurchaseConst.SHOP_WINDOW, placeType);
        if (isBought && !IsGone)
            FlyToCounter(data, buttonPosition).Forget();
        Refresh();
        return isBought;
    }

    protected override void OnDestroy()
    {
        Close();
        _freeRewardedService.OnNextDayStarted -= Refresh;
    }

    private Task FlyToCounter(ShopData bought, Vector2 from) => !IsOpen ? Task.CompletedTask : bought.Type switch
    {
        ShopType.GemsCurrency or ShopType.RewardGems => _gems.SpawnGemForShop(from, bought.Count),
        ShopType.BossKeyCurrency => _keys.SpawnKeysForShop(from, bought.Count),
        _ => Task.CompletedTask,
    };
}

/// <summary>Hides empty shelves with their headings, and the counters of what this game does without.</summary>
public sealed class ShopGroupHandler : UiComponent
{
    [Inject] private readonly IConfigService _config = null!;

    public required Node BossKeysCounter { get; init; }

    public required Node FuelCounter { get; init; }

    public void Refresh(IReadOnlyList<ShopViewData> sections)
    {
        FuelCounter.SetActive(_config.FuelEnabled);
        BossKeysCounter.SetActive(_config.BossModeType == 0);
        foreach (var section in sections)
        {
            foreach (var shelf in section.Layouts)
                shelf.Node.SetActive(!shelf.IsEmpty);
            section.Section.Node.SetActive(section.Layouts is not [.., { IsEmpty: true }]);
        }
        foreach (var page in sections.Select(static section => section.Tab).Distinct())
            page.SoldOut.SetActive(page.IsEmpty);
        World.Layout.Rebuild(Rect);
    }
}
