using Zorvel.Framework.Ui;
using Zorvel.Services.Audio;
using Zorvel.Services.Currencies;

namespace Zorvel.Meta.Profile;

/// <summary>Lets the experience of the last battle fly from the tower to the profile's bar, which holds it already.</summary>
public sealed class ExpFlight(World world, ProfileService profileService, CoinFlightHandler flights, IAudioService audioService)
{
    private const float Delay = 0.4f;

    private static readonly IconPumpData Landing = new(0.05f, 0.1f, 1.25f);

    public async Task Start(Node tower, CancellationToken token)
    {
        if (profileService.GetExpToShowAfterLevel() == 0)
            return;
        await world.Waits.Seconds(Delay, token);
        flights.SpawnCoin(tower.Position, CoinType.xpCoin, Land, PositionType.world, CoinBarType.xpCurrency);
    }

    private void Land()
    {
        audioService.PlaySound(UISoundType.SmallReward);
        flights.Pump(CoinBarType.xpCurrency, Landing);
    }
}
