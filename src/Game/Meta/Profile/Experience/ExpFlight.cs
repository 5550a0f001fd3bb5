namespace Zorvel.Meta.Profile;

/// <summary>Lets the experience of the last battle fly from the tower to the profile's bar, which holds it already.</summary>
public sealed class ExpFlight(IProfileService profileService, CoinFlightHandler flights, IAudioService audioService)
{
    private static readonly IconPumpData Landing = new(0.05f, 0.1f, 1.25f);

    public void Start(Vector2 from)
    {
        if (profileService.GetExpToShowAfterLevel() > 0)
            flights.SpawnCoin(from, CoinType.xpCoin, Land, PositionType.world, CoinBarType.xpCurrency);
    }

    private void Land()
    {
        audioService.PlaySound(UISoundType.SmallReward);
        flights.Pump(CoinBarType.xpCurrency, Landing);
    }
}
