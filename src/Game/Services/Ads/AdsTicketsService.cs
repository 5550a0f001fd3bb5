using Zorvel.Config;
using Zorvel.Services.Analytics;
using Zorvel.Services.Currencies;
using Zorvel.Services.Effects;

namespace Zorvel.Services.Ads;

/// <summary>Whether a ticket can stand for a watched video, and what happens when it does.</summary>
public sealed class AdsTicketsService(
    IConfigService configService,
    NoAdsPremiumService noAdsPremiumService,
    AdsTicketsCurrencyService currency,
    IEffectsService effects)
{
    /// <summary>Switched off or not needed, tickets still count for a player who holds some.</summary>
    public bool AdsTicketsEnabled =>
        noAdsPremiumService.IsActive() || !configService.AdsTicketsEnabled ? currency.HasEnoughCurrency(1) : true;

    public bool HasEnoughTickets => AdsTicketsEnabled && currency.HasEnoughCurrency(1);

    /// <param name="uiTicketsGroup">Where the ticket flies off, if that is to be seen.</param>
    public void SpendTicketForReward(string adsPlacement, UITicketsGroup? uiTicketsGroup = null)
    {
        if (uiTicketsGroup != null && effects.GetUIEffect(EffectName.SpendTicketEffect) is { } effect)
        {
            var icon = uiTicketsGroup.TicketIcon.Rect.WorldBounds;
            effect.Node.Position = icon.Center;
            effect.Node.LocalScale *= icon.Height / effect.Node.WorldScale.Y;
            effect.Play(isUIParticle: true);
        }
        currency.Spend(1, TicketCurrencyOutcomePlaces.ForADSReward + adsPlacement);
    }
}

/// <summary>The badge of a button whose reward costs a ticket.</summary>
public sealed class UITicketsGroup : UiComponent
{
    /// <summary>Spent tickets fly off from here.</summary>
    public required Image TicketIcon { get; init; }
}
