using Zorvel.Framework.Extensions;

namespace Zorvel.Progress.Server;

/// <summary>Binds what talks to the game's server, and the game's own letters.</summary>
public sealed class BackendInstaller : IInstaller
{
    public void InstallBindings(Container container)
    {
        container.InstallService<VexoGamesServices>();
        container.InstallRule<NakamaLetterService>();
        container.InstallRule<NakamaAccountService>();
        container.InstallRule<NakamaProgressService>();
        container.InstallRule<NakamaLeaderboardService>();
        container.InstallRule<DeviceIdService>();
        container.InstallRule<CloudSaveService>();
        container.InstallRule<LocalLetterService>();
        container.InstallRule<CloudLetterService>();
    }
}
