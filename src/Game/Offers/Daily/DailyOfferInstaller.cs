namespace Zorvel.Offers.Daily;

/// <summary>Binds the daily offer.</summary>
public sealed class DailyOfferInstaller : IInstaller
{
    public void InstallBindings(Container container)
    {
        container.Bind<DailyOfferRewardService>();
        container.Bind<DailyOfferService>();
    }
}
