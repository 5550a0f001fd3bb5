namespace Zorvel.Data;

/// <summary>Everything the game counts and pays with; saves and tables store the numbers.</summary>
public enum CurrencyType
{
    None = 0,
    Coins = 1,
    HardCurrency = 2,
    Free = 3,
    BossKey = 4,
    Evolution = 5,
    Dust = 6,
    Gears = 7,
    Energy = 8,
    PlayerStuff = 9,
    GunDetails = 10,
    Fuel = 11,
    AdsTickets = 12,
    Exp = 13,
}
