using Zorvel.Config;

namespace Zorvel.Gameplay.Enemies;

/// <summary>Binds what bosses need, in each mode that they appear in.</summary>
public sealed class BossesInstaller : IInstaller
{
    public void InstallBindings(Container container)
    {
        container.Bind<BossConfigService>();
        container.Bind<BossStats>();
    }
}
