using Zorvel.Framework.Builds;

namespace Zorvel.DevTools;

/// <summary>Nothing of this is made in a run without the developers' menu, but the service that decides it.</summary>
public sealed class DevToolsInstaller(InGameDebugConfig config) : IInstaller
{
    public void InstallBindings(Container container)
    {
        container.BindInstance(config);
        container.Bind<DebugSettings>();
        container.Bind<InGameDebugService>();
        container.Bind<InGameDebugViewFactory>();
        container.Bind<RunningLevel>();
        container.Bind<ForcePassLevelHandler>();
        container.Bind<KillPlayerAction>();
        container.Bind<TowerTools>();
        container.Bind<AddResourcesAction>();
        container.Bind<AccountTools>();
        container.Bind<ChromaKeyAction>();
        container.Bind<OfferTools>();
        container.Bind<LevelJump>();
        container.Bind<SlackPostMessage>();
    }
}
