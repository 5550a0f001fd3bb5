namespace Zorvel.Meta.Fuel;

/// <summary>Binds the fuel, which only the classic mode charges.</summary>
public sealed class FuelInstaller : IInstaller
{
    public void InstallBindings(Container container)
    {
        container.Bind<FuelService>();
    }
}
