namespace Zorvel.Offers;

/// <summary>The popups that come by themselves before a level, in the order in which they come.</summary>
public enum PopupStep
{
    RateUs,
    Experience,
    EvolutionPack,
    NoAdsTickets,
    Tickets,
    StarterPack,
    Fuel,
    GameBoost,
}
