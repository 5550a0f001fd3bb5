using Zorvel.Data;

namespace Zorvel.Services;

/// <summary>What outlives a change of the game mode. What "was shown" is saved at every assignment; the rest is forgotten at the end of the run.</summary>
public interface IGlobalRuntimeService
{
    bool IsExitFromBossMode { get; set; }

    /// <summary>The weapon whose leveling the player left the boss mode for.</summary>
    WeaponType IsExitFromBossModeToWeaponLeveling { get; set; }

    bool IsExitFromBossModeToShop { get; set; }
    bool IsStoryWasShown { get; set; }
    bool StarterPackOfferWasShown { get; set; }
    bool LastX2CoinsTakenByTicket { get; set; }
    bool NoAdsTicketsOfferWasShown { get; set; }
}
