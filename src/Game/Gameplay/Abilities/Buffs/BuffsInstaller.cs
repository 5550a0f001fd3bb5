/*
 * Registers the buff classes of one mode in the container. The handler is given the mode and the
 * buff table explicitly, as they come from this installer.
 */
using Zorvel.Config;
using Zorvel.Data;

namespace Zorvel.Gameplay.Abilities.Buffs;

/// <summary>Binds the buffs of one mode.</summary>
public sealed class BuffsInstaller(GameMode gameMode, ConfigAssets config) : IInstaller
{
    public void InstallBindings(Container container)
    {
        container.Bind<BuffServiceHandler>().With(gameMode, config.Buffs);
        container.Bind<BuffToWeaponResolver>();
        container.Bind<BuffService>();
        container.Bind<BuffChoice>();
    }
}
