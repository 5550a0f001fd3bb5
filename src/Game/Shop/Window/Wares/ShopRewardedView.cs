using Zorvel.Framework.Ui;

namespace Zorvel.Shop.Window;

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
