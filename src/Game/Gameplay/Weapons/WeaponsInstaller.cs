using Zorvel.Services.Audio;

namespace Zorvel.Gameplay.Weapons;

/// <summary>Binds what the weapons of all modes share.</summary>
public sealed class WeaponsInstaller : IInstaller
{
    public void InstallBindings(Container container)
    {
        container.Bind<BulletsService>();
        container.Bind<PlayerDebug>();
        container.Bind<WeaponLoopSounds>();
    }
}
