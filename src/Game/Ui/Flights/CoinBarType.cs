namespace Zorvel.Ui.Flights;

/// <summary>The counter that something flies to.</summary>
public enum CoinBarType
{
    general = 0,
    inLevel = 1,
    hardCurrency = 2,
    xpCurrency = 3,
    bossKey = 4,
    energy = 5,
    adsTickets = 6,
}
