/*
 * Decides before a level whether the starter pack's popup is due, then starts the pack's timer and
 * opens the panel. The check marks the number of won levels as shown, so a number that has passed
 * does not pass again. The timer starts before CanShow is asked, which is false until then.
 */
using Zorvel.Config;
using Zorvel.Framework.Panels;
using Zorvel.Progress;
using Zorvel.Services;

namespace Zorvel.Offers.StarterPack;

/// <summary>Brings the starter pack before some early levels, once before each. The first time starts its days.</summary>
public sealed class StarterPackPopup(
    StarterPackService pack, OfferPopups popups, IConfigService configService, IShopProgress shopProgress, GeneralProgressService progress,
    IGlobalRuntimeService runtime) : IPreLevelPopup
{
    private const int Hours = 120;
    private const int FarInFirstLevel = 3;
    private const int FarInSecondLevel = 7;

    /// <summary>
    /// Raised only once the stage is reached: the first such check reads 0 and fails, the next
    /// reads 1 and passes.
    /// </summary>
    private int _homeScreensInFirstLevel;

    public PopupStep Step => PopupStep.StarterPack;

    public async Task TryShow()
    {
        // The product is tested first, so a catalogue without the pack does not use up the mark
        // for this level.
        if (pack.Product == null || !TryToShowOnPreLevelStage())
            return;
        pack.StartTimer(Hours);
        if (pack.CanShow())
            await popups.Show<StarterPackOfferPanel>(PanelName.StarterPackOfferPanel, byPlayer: false, _ => runtime.StarterPackOfferWasShown = true);
    }

    private bool TryToShowOnPreLevelStage()
    {
        var won = progress.LevelShowNumber - 1;
        if (shopProgress.IsStarterPackShowed(won) || !IsDueAfter(won))
            return false;
        shopProgress.SetStarterPackShowed(won);
        return true;
    }

    /// <summary>In the first level it lets one home screen pass.</summary>
    private bool IsDueAfter(int wonLevels) => wonLevels switch
    {
        0 => progress.MaxReachedLogicalStage >= FarInFirstLevel && _homeScreensInFirstLevel++ > 0,
        1 when progress.MaxReachedLogicalStage >= FarInSecondLevel => true,
        _ => configService.ShopParam.StarterPackAfterLevel.Contains(wonLevels),
    };
}
