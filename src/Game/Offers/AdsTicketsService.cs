using Zorvel.Config;
using Zorvel.Services.Currencies;

namespace Zorvel.Offers;

/// <summary>Whether a ticket can stand for a watched video.</summary>
public sealed class AdsTicketsService(
    IConfigService configService, INoAdsPremiumService noAdsPremiumService, AdsTicketsCurrencyService currency)
{
    /// <summary>Switched off or not needed, tickets still count for a player who holds some.</summary>
    public bool AdsTicketsEnabled =>
        noAdsPremiumService.IsActive || !configService.AdsTicketsEnabled ? currency.HasEnoughCurrency(1) : true;

    public bool HasEnoughTickets => AdsTicketsEnabled && currency.HasEnoughCurrency(1);
}
