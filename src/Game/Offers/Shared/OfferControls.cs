using Zorvel.Data;
using Zorvel.Framework.Extensions;
using Zorvel.Framework.Ui;
using Zorvel.Services;
using Zorvel.Shop.Store;

namespace Zorvel.Offers;

/// <summary>What the popup and the card of every offer have.</summary>
/// <param name="Sold">A stamp that begins whenever its node wakes.</param>
public sealed record OfferControls(BaseButton BuyButton, PriceTag Price, Countdown Countdown, ClipPlayer Sold)
{
    /// <summary>Shows that the player has bought it, also while the game stands still.</summary>
    public async Task Stamp()
    {
        Sold.Node.SetActive(true);
        await Sold.World.Waits.RealSeconds(Sold.Length, Sold.DestroyToken);
        Sold.Node.SetActive(false);
    }
}

/// <summary>What an offer costs, beside what it is said to be worth.</summary>
public sealed class PriceTag : UiComponent
{
    [Inject] private readonly StoreService _store = null!;
    [Inject] private readonly ShopServiceHandler _shop = null!;

    public required Label PriceText { get; init; }

    public required Label CrossPriceText { get; init; }

    /// <param name="product">What is on sale.</param>
    /// <param name="worth">How many times its price is crossed out beside it.</param>
    public void Show(ShopData product, float? worth = null)
    {
        PriceText.Text = _store.GetPriceString(product);
        CrossPriceText.Text = worth is { } factor ? _shop.MultiplyPrice(product.ProductId, factor) : "";
        CrossPriceText.Node.SetActive(worth != null);
    }
}

/// <summary>Tells how long an offer still runs, also while the game stands still. It stops at nothing.</summary>
public sealed class Countdown : UiComponent, IUpdate
{
    private const long IsOver = -1;

    [Inject] private readonly ILocalization _localization = null!;
    [Inject] private readonly OfferChanges _changes = null!;

    private Func<TimeSpan>? _leftTime;
    private long? _shownSeconds;

    public required Label Text { get; init; }

    /// <summary>Whether the last hour is counted in seconds.</summary>
    public bool ShowsSeconds { get; set; } = true;

    public void Follow(Func<TimeSpan> leftTime)
    {
        (_leftTime, _shownSeconds) = (leftTime, null);
        Update();
    }

    public void Update()
    {
        if (_leftTime == null)
            return;
        var seconds = Math.Max(IsOver, (long)Math.Floor(_leftTime().TotalSeconds));
        if (seconds == _shownSeconds)
            return;
        _shownSeconds = seconds;
        if (seconds == IsOver)
            _changes.Tell();
        Text.Text = LocalizationUtility.GetNormalizedTimer(TimeSpan.FromSeconds(Math.Max(0, seconds)), _localization, ShowsSeconds);
    }
}

/// <summary>One of the things that an offer holds, and how many of it.</summary>
public sealed class PrizeTile : UiComponent
{
    public required Image Picture { get; init; }

    public required Label Amount { get; init; }

    /// <summary>A tile with nothing on it makes room for the others.</summary>
    public void Show(long amount)
    {
        Amount.Text = NumbersConverter.Convert(amount);
        Node.SetActive(amount > 0);
    }
}

/// <summary>A tile for each currency that an offer shows.</summary>
public sealed class CurrencyTiles(IReadOnlyDictionary<CurrencyType, PrizeTile> tiles)
{
    public void Show(IEnumerable<(CurrencyType Currency, int Count)> contents)
    {
        var counts = contents.ToLookup(static entry => entry.Currency, static entry => entry.Count);
        foreach (var (currency, tile) in tiles)
            tile.Show(counts[currency].Sum());
    }
}
