using Zorvel.Framework.Ui;

namespace Zorvel.Offers;

/// <summary>What the popup and the card of every offer have.</summary>
public sealed record OfferControls(BaseButton BuyButton, PriceTag Price, Countdown Countdown);
