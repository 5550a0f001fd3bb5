/*
 * Registers the save services and then the sections with the container. There is one section class
 * for each ProgressType except None, and GameProgress besides, which has no member there. A new
 * section needs both its enum member and a binding here.
 */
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
        container.Bind<LocalSaveService>();
        container.Bind<ProgressTransactionService>();
        container.Bind<ProgressResolverService>();
        container.Bind<DisplacedGoods>();
        // Takes the World in its constructor, as several sections do, so the container must be
        // able to supply one.
        container.Bind<UncomparedSave>();
    }

    private static void InstallSections(Container container)
    {
        // The only binding here that is marked Eager.
        container.Bind<GameProgress>().Eager();
        container.Bind<BattleProgress>();
        container.Bind<BossProgress>();
        container.Bind<HeroProgress>();
        container.Bind<ShopProgress>();
        container.Bind<WeaponProgress>();
        container.Bind<CurrencyProgress>();
        container.Bind<BuffsProgress>();
        container.Bind<BlocksProgress>();
        container.Bind<TutorialProgress>();
        container.Bind<DailyQuestProgress>();
        container.Bind<CommonProgress>();
    }
}
