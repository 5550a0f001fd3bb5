using Zorvel.Config;
using Zorvel.Config.Overrides;
using Zorvel.Framework;
using Zorvel.Framework.Builds;
using Zorvel.Framework.Scenes;

namespace Zorvel.DevTools;

/// <summary>The developers' menu.</summary>
public sealed class InGameDebugService(
    World world, InGameDebugConfig config, InGameDebugViewFactory viewFactory, BuildEnvironmentConfig buildEnvironmentConfig,
    IConfigService configService, Container container) : IDisposable
{
    private DebugRootController? _root;

    /// <summary>Decides once whether there is one in this run.</summary>
    public void Initialize()
    {
        if (!configService.DebugEnabled && !buildEnvironmentConfig.IsDevelopment)
            return;
        _root = viewFactory.CreateDebugRoot();
        _root.DebugButton.Clicked += ShowDebug;
        _root.Node.Add(container.Create<DebugKeyboard>(config.DebugActivationCode, (Action)ShowDebug));
        world.Scenes.Loaded += OnSceneLoaded;
    }

    /// <summary>Opens it, or closes it when it is open.</summary>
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

/// <summary>Makes what developers see over the game; all of it outlives the modes.</summary>
public sealed class InGameDebugViewFactory(World world, InGameDebugConfig config, ICameraService cameraService)
{
    public DebugRootController CreateDebugRoot() => OnCamera(config.DebugRoot).Need<DebugRootController>();

    public Node CreateProfiler() => OnCamera(config.Profiler);

    public Node CreateFpsCounter() => world.Scenes.Put(new Node("FpsCounter") { new FpsStats() }, cameraService.MainCamera.Node);

    public Node CreateConsole() => world.Scenes.Spawn(config.Console);

    public async Task BringConfiguration()
    {
        if (ConfigurationComponent.Instance != null)
            return;
        var template = await world.Assets.Load<Template>(config.Configuration.RuntimeKey);
        if (ConfigurationComponent.Instance == null)
            world.Scenes.Spawn(template);
    }

    private Node OnCamera(Template template)
    {
        var view = world.Scenes.Spawn(template);
        view.Need<Canvas>().HangOn(cameraService.MainCamera);
        return view;
    }
}
