/*
 * Registers the currency, analytics, advertising, level completion and balance event services in
 * the container of one mode. The mode given to the constructor decides which services are bound
 * and is handed on, through With, to those that depend on it.
 */
using Zorvel.Data;
using Zorvel.Services.Ads;
using Zorvel.Services.Analytics;
using Zorvel.Services.Analytics.Contexts;
using Zorvel.Services.Balance;
using Zorvel.Services.Currencies;
using Zorvel.Services.Energy;
using Zorvel.Services.Levels;

namespace Zorvel.Services;

/// <summary>Binds the general services that each mode has for itself.</summary>
public sealed class ModeServicesInstaller(GameMode gameMode) : IInstaller
{
    public void InstallBindings(Container container)
    {
        InstallCurrencies(container);
        container.Bind<ContextCreatorService>().With(gameMode);
        container.Bind<AnalyticsService>().With(gameMode);
        container.Bind<LevelCompleteService>();
        // Code that runs in another mode cannot count on this binding, so resolve the service only
        // where the mode is known to be classic.
        if (gameMode == GameMode.Classic)
            container.Bind<ZorvalDefeatService>();
        container.Bind<AdsService>().With(gameMode);
        container.Bind<AdaptiveBalanceEventsService>();
    }

    private void InstallCurrencies(Container container)
    {
        container.Bind<GeneralCoinsService>().With(gameMode);
        container.Bind<InLevelCoinsService>().With(gameMode);
        container.Bind<ResourceSpawnService>().With(gameMode);
        container.Bind<SoftCurrencyMultiplyService>();
        container.Bind<EvoCurrencyService>();
        container.Bind<DustCurrencyService>();
        container.Bind<GearsCurrencyService>();
    }
}
