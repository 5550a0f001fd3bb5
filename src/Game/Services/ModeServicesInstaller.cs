using Zorvel.Data;
using Zorvel.Gameplay.Abilities.Energy;
using Zorvel.Services.Ads;
using Zorvel.Services.Analytics;
using Zorvel.Services.Analytics.Contexts;
using Zorvel.Services.Balance;
using Zorvel.Services.Currencies;
using Zorvel.Services.Levels;
using Zorvel.Services.Rewards;

namespace Zorvel.Services;

/// <summary>Binds the general services that each mode has for itself.</summary>
public sealed class ModeServicesInstaller(GameMode gameMode) : IInstaller
{
    public void InstallBindings(Container container)
    {
        InstallCurrencies(container);
        InstallRewards(container);
        container.Bind<ContextCreatorService>().With(gameMode);
        container.Bind<AnalyticsService>().With(gameMode);
        InstallLevels(container);
        container.Bind<AdsService>().With(gameMode);
        container.Bind<AdaptiveBalanceService>();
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

    private static void InstallRewards(Container container)
    {
        container.Bind<RewardsCreator>();
        container.Bind<CurrencyRewardResolver>();
        container.Bind<GlobalRewardsService>();
        container.Bind<CollectablesResolverService>();
    }

    private void InstallLevels(Container container)
    {
        container.Bind<LevelCompleteService>();
        if (gameMode != GameMode.Classic)
            return;
        container.Bind<ZorvalDefeatService>();
        container.Bind<StageRewardsService>();
    }
}
