using Zorvel.Progress;

namespace Zorvel.Services.Currencies;

/// <summary>Tickets that stand for watched videos.</summary>
public sealed class AdsTicketsCurrencyService(ICurrencyProgress progress) : BaseCurrencyService(progress, CurrencyType.AdsTickets);
