/*
 * Registers the reward services in the container, with StageRewardsService only for
 * GameMode.Classic, so code that runs in other modes must not count on this installer for it.
 */
using Zorvel.Data;

namespace Zorvel.Gameplay.Rewards;

/// <summary>Binds what gives the player of a mode his rewards.</summary>
public sealed class RewardsInstaller(GameMode gameMode) : IInstaller
{
    public void InstallBindings(Container container)
    {
        container.Bind<RewardsCreator>();
        container.Bind<CurrencyRewardResolver>();
        container.Bind<GlobalRewardsService>();
        container.Bind<CollectablesResolverService>();
        if (gameMode == GameMode.Classic)
            container.Bind<StageRewardsService>();
    }
}
