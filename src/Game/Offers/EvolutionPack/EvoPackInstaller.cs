namespace Zorvel.Offers.EvolutionPack;

/// <summary>Binds the evolution pack.</summary>
public sealed class EvoPackInstaller : IInstaller
{
    public void InstallBindings(Container container)
    {
        container.Bind<EvoWeaponService>();
        container.Bind<EvoPackBundles>();
        container.Bind<EvoPackService>();
    }
}
