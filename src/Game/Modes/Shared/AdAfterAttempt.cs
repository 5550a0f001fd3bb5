using Zorvel.Services;
using Zorvel.Services.Ads;
using Zorvel.Ui.Panels;

namespace Zorvel.Modes;

/// <summary>The ad on the way to the next attempt; a player who paid with a ticket is spared it.</summary>
public sealed class AdAfterAttempt(World world, ModePanels panels, IGlobalRuntimeService globalRuntimeService, AdsService adsService)
{
    private const float Pause = 0.2f;

    public async Task Show(string placement)
    {
        panels.GamePanel.Hide();
        if (globalRuntimeService.LastX2CoinsTakenByTicket)
            globalRuntimeService.LastX2CoinsTakenByTicket = false;
        else
            adsService.ShowInterstitial(placement);
        await world.Waits.Seconds(Pause);
    }
}
