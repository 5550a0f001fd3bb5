using Zorvel.Framework.Ui;
using Zorvel.Shop.Store;

namespace Zorvel.Shop.Window;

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
