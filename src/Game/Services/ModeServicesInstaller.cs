using Zorvel.Data;
using Zorvel.Gameplay.Abilities.Energy;
using Zorvel.Modes;
using Zorvel.Modes.Classic;
using Zorvel.Services.Analytics;
using Zorvel.Services.Analytics.Contexts;
using Zorvel.Services.Balance;
using Zorvel.Services.Currencies;
using Zorvel.Services.Levels;
using Zorvel.Services.Rewards;
using Zorvel.Ui.Buttons;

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
        container.Bind<AdsService>().With(gameMode);
        InstallLevels(container);
        InstallBalance(container);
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
        container.Bind<LevelWonService>();
        container.Bind<LevelCompleteService>();
        container.Bind<RestartService>();
        if (gameMode != GameMode.Classic)
            return;
        container.Bind<ZorvalDefeatService>();
        container.Bind<StageRewardsService>();
    }

    /// <summary>Only the classic mode moves the balance.</summary>
    private void InstallBalance(Container container)
    {
        container.Bind<AdaptiveBalanceService>();
        container.Bind<AdaptiveBalanceEventsService>();
        if (gameMode == GameMode.Classic)
            container.Bind<AdaptiveBalanceScoreHandler>();
    }
}
