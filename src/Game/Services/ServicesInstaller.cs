/*
 * Registers the shared currency, energy, progress, settings, icon, analytics and ads classes with
 * the container it is given, one Bind call for each concrete class. The calls name no interface,
 * and the method itself asks for no instance. It keeps no state, so a further shared service needs
 * only a line of its own here.
 */
using Zorvel.Services.Ads;
using Zorvel.Services.Analytics;
using Zorvel.Services.Currencies;
using Zorvel.Services.Energy;
using Zorvel.Services.Icons;

namespace Zorvel.Services;

/// <summary>Binds the general services that all modes share.</summary>
public sealed class ServicesInstaller : IInstaller
{
    public void InstallBindings(Container container)
    {
        container.Bind<CoinFlightHandler>();
        container.Bind<StartingPurse>();
        container.Bind<HardCurrencyService>();
        container.Bind<FuelCurrencyService>();
        container.Bind<AdsTicketsCurrencyService>();
        container.Bind<BossKeysCurrencyService>();
        container.Bind<GeneralProgressService>();
        container.Bind<GeneralSettingsService>();
        container.Bind<EndAttemptService>();
        container.Bind<EnergyService>();
        container.Bind<IconService>();
        container.Bind<AnalyticsAppService>();
        container.Bind<ModeAnalytics>();
        container.Bind<AdsHandler>();
        container.Bind<AdsTicketsService>();
        container.Bind<NoAdsBaseService>();
        container.Bind<NoAdsPremiumService>();
    }
}
