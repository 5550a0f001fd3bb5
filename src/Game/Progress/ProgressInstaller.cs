using Zorvel.Framework.Extensions;
using Zorvel.Progress.Local;

namespace Zorvel.Progress;

/// <summary>Binds the player's saved state.</summary>
public sealed class ProgressInstaller : IInstaller
{
    public void InstallBindings(Container container)
    {
        InstallServices(container);
        InstallSections(container);
    }

    private static void InstallServices(Container container)
    {
        container.InstallService<LocalSaveService>();
        container.InstallService<ProgressTransactionService>();
        container.InstallService<ProgressResolverService>();
        container.InstallService<DisplacedPayments>();
    }

    private static void InstallSections(Container container)
    {
        container.InstallRule<GameProgress>();
        container.InstallService<BattleProgress>();
        container.InstallService<BossProgress>();
        container.InstallService<HeroProgress>();
        container.InstallService<ShopProgress>();
        container.InstallService<WeaponProgress>();
        container.InstallService<CurrencyProgress>();
        container.InstallService<BuffsProgress>();
        container.InstallService<BlocksProgress>();
        container.InstallService<TutorialProgress>();
        container.InstallService<DailyQuestProgress>();
        container.InstallService<CommonProgress>();
    }
}
