using System.Numerics;
using Zorvel.Config;
using Zorvel.Data;
using Zorvel.Framework.Ui;
using Zorvel.Shop.Store;

namespace Zorvel.Shop.Window;

/// <summary>The card of an amount of one currency. It grants nothing: its button does what its owner hands it.</summary>
public abstract class ShopWareView : UiComponent, IShopCard
{
    private PlaceType _placeType;

    public required ShopIconConfig ShopIconConfig { get; init; }

    public required Image Icon { get; init; }

    public required Image Background { get; init; }

    public required Label AmountText { get; init; }

    public ShopData Data { get; private set; } = null!;

    public ShopMeta Meta { get; private set; } = null!;

    protected abstract BaseButton Button { get; }

    /// <summary>In the world.</summary>
    private Vector2 ButtonPosition => Button.Rect.PointToWorld(Button.Rect.LocalBounds.Center);

    public void Initialize(ShopData data, ShopMeta meta, PlaceType placeType)
    {
        (Data, Meta, _placeType) = (data, meta, placeType);
        Button.Node.Name = $"Buy {data.ProductId}";
        Icon.Sprite = ShopIconConfig.ResolveIcon(meta.IconType);
        Background.Sprite = ShopIconConfig.GetBackground(data.Type) ?? Background.Sprite;
    }

    /// <param name="callback">Buys the product, or grants it once a video or the free take has paid.</param>
    public abstract void Refresh(Action callback);

    public virtual void TrackRewardOffer()
    {
    }

    void IShopCard.Refresh(ShopWindow shop, ShopData? product) =>
        Refresh(() => shop.OnPurchase(Data, ButtonPosition, _placeType).Forget());
}

/// <summary>A pack that costs money. It tells when the first purchase is doubled, or how much better a bargain it is than the smallest.</summary>
public sealed class ShopPackView : ShopWareView
{
    [Inject] private readonly StoreService _storeService = null!;
    [Inject] private readonly FirstPurchaseService _firstPurchaseService = null!;
    [Inject] private readonly OfferBenefitValueCalculator _benefitCalculator = null!;

    private Action? _buy;

    public required BaseButton BuyButton { get; init; }

    public required Label PriceText { get; init; }

    public required Label CrossedAmountText { get; init; }

    /// <summary>Seen while the purchase is doubled.</summary>
    public required IReadOnlyList<Node> DoubleObjects { get; init; }

    public required Node BenefitGroup { get; init; }

    public required Label BenefitText { get; init; }

    protected override BaseButton Button => BuyButton;

    public override void Refresh(Action callback)
    {
        _buy = callback;
        var count = _firstPurchaseService.NextCount(Data);
        PriceText.Text = _storeService.GetPriceString(Data);
        CrossedAmountText.Text = $"{Data.Count}";
        AmountText.Text = $"{count}";
        foreach (var node in DoubleObjects)
            node.SetActive(count > Data.Count);
        BenefitGroup.SetActive(_benefitCalculator.CalculateBenefitIfPossible(Data, Meta, out var benefit));
        BenefitText.Text = $"{benefit}%";
    }

    protected override void OnCreate() => BuyButton.OnClicked += () => _buy?.Invoke();
}

/// <summary>A gift that can be taken a few times a day.</summary>
public sealed class ShopRewardedView : ShopWareView
{
    public required BuyCurrencyButton BuyCurrencyButton { get; init; }

    protected override BaseButton Button => BuyCurrencyButton;

    public override void Refresh(Action callback)
    {
        AmountText.Text = $"{Data.Count}";
        BuyCurrencyButton.Refresh(Data, callback);
    }

    public override void TrackRewardOffer() => BuyCurrencyButton.TrackRewardOffer();
}

/// <summary>The pictures of the wares, and the cards on which they stand.</summary>
public sealed class ShopIconConfig
{
    public required IReadOnlyDictionary<ShopIconType, Sprite> Icons { get; init; }

    public required IReadOnlyDictionary<ShopType, Sprite> Backgrounds { get; init; }

    public Sprite? ResolveIcon(ShopIconType type) => Icons.GetValueOrDefault(type);

    public Sprite? GetBackground(ShopType type) => Backgrounds.GetValueOrDefault(type);
}
