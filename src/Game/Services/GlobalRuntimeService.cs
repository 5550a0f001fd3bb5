using Zorvel.Data;
using Zorvel.Progress;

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

public sealed class GlobalRuntimeService(IShopProgress shopProgress, ICommonProgress commonProgress) : IGlobalRuntimeService
{
    public bool IsExitFromBossMode { get; set; }
    public WeaponType IsExitFromBossModeToWeaponLeveling { get; set; }
    public bool IsExitFromBossModeToShop { get; set; }
    public bool LastX2CoinsTakenByTicket { get; set; }

    public bool IsStoryWasShown
    {
        get => commonProgress.Model.IsStoryWasShown == 1;
        set
        {
            commonProgress.Model.IsStoryWasShown = value ? 1 : 0;
            commonProgress.SaveData(true);
        }
    }

    public bool StarterPackOfferWasShown
    {
        get => shopProgress.Model.IsStarterPackOfferWasShown;
        set => Save(ref shopProgress.Model.IsStarterPackOfferWasShown, value);
    }

    public bool NoAdsTicketsOfferWasShown
    {
        get => shopProgress.Model.IsNoAdsTicketsOfferWasShown;
        set => Save(ref shopProgress.Model.IsNoAdsTicketsOfferWasShown, value);
    }

    private void Save(ref bool field, bool value)
    {
        field = value;
        shopProgress.SaveData(true);
    }
}
