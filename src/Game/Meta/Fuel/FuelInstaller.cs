using Zorvel.Offers.Fuel;

namespace Zorvel.Meta.Fuel;

/// <summary>Binds the fuel and its offer, which only the classic mode has.</summary>
public sealed class FuelInstaller : IInstaller
{
    public void InstallBindings(Container container)
    {
        container.Bind<FuelService>();
        container.Bind<FuelOfferService>();
    }
}
