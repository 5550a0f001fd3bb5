namespace Zorvel.Progress.Server;

/// <summary>Binds what talks to the game's server, and the game's own letters.</summary>
public sealed class BackendInstaller : IInstaller
{
    public void InstallBindings(Container container)
    {
        container.Bind<VexoGamesServices>();
        container.Bind<NakamaAccountService>().Eager();
        container.Bind<NakamaProgressService>().Eager();
        container.Bind<NakamaLeaderboardService>().Eager();
        container.Bind<DeviceIdService>().Eager();
        container.Bind<CloudSaveService>().Eager();
        container.Bind<LocalLetterService>().Eager();
        container.Bind<CloudLetterService>().Eager();
    }
}
