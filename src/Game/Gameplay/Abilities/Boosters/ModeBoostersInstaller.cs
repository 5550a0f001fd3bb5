namespace Zorvel.Gameplay.Abilities.Boosters;

/// <summary>Binds the boosters' services, which each mode has for itself.</summary>
public sealed class ModeBoostersInstaller : IInstaller
{
    public void InstallBindings(Container container)
    {
        container.Bind<BoosterSounds>();
        container.Bind<BoosterService>();
        container.Bind<BattleBoosters>();
    }
}
