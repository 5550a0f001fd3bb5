namespace Zorvel.Offers.Boost;

/// <summary>Binds the boost of the game's speed, which only classic battles have.</summary>
public sealed class GameBoostInstaller : IInstaller
{
    public void InstallBindings(Container container)
    {
        container.Bind<GameBoostService>();
        container.Bind<GameBoostRule>();
        container.Bind<GameBoostMigrationRule>();
        container.Bind<GameBoostPanelController>();
        container.Bind<GameBoostButtonController>();
    }
}
