namespace Zorvel.Meta.Events;

/// <summary>What the player's way to the next boss costs.</summary>
public enum BossButtonType
{
    Keys = 0,
    Ads = 1,
    Timer = 2,
    AdsWithNoAds = 3,
    AdsWithTickets = 4,
}
