using Zorvel.Config;
using Zorvel.Framework.Builds;
using Zorvel.Framework.Scenes;

namespace Zorvel.DevTools;

public sealed class InGameDebugService(
    World world, InGameDebugConfig config, InGameDebugViewFactory viewFactory, BuildEnvironmentConfig buildEnvironmentConfig,
    IConfigService configService, Container container) : IInGameDebugService, IDisposable
{
    private DebugRootController? _root;

    public void Initialize()
    {
        if (!configService.DebugEnabled && !buildEnvironmentConfig.IsDevelopment)
            return;
        _root = viewFactory.CreateDebugRoot();
        _root.DebugButton.Clicked += ShowDebug;
        _root.Node.Add(container.Create<DebugKeyboard>(config.DebugActivationCode, (Action)ShowDebug));
        world.Scenes.Loaded += OnSceneLoaded;
    }

    public void ShowDebug()
    {
        if (_root?.Menu is not { } menu)
            return;
        if (!menu.IsInitialized)
            menu.SetupPages(config.Pages, container);
        menu.Activate();
    }

    public void Dispose() => world.Scenes.Loaded -= OnSceneLoaded;

    private void OnSceneLoaded(Scene scene) => _root!.SetActiveButton(scene.Name is SceneNames.GameScene or SceneNames.BossScene);
}
