using Zorvel.Config.Sources;
using Zorvel.Framework.Builds;
using Zorvel.Framework.Logging;
using Zorvel.Framework.Startup;
using Zorvel.Framework.States;
using Zorvel.Framework.Vexo;

namespace Zorvel.Application;

/// <summary>Starts the program: brings up what the services stand on, then installs them.</summary>
public sealed class BootstrapComponent : Component
{
    private const float FirstProgress = 0.25f;

    public required BuildEnvironmentConfig BuildEnvironmentConfig { get; init; }
    public required DebugConsoleComponent DebugConsole { get; init; }
    public required RemoteContentComponent RemoteContent { get; init; }
    public required ProjectInstaller Installer { get; init; }

    protected override void OnStart() => Initialize().Forget();

    private async Task Initialize()
    {
        try
        {
            DebugConsole.Initialize();
            State.SetProgressValue(FirstProgress);
            ProgressComponent.Instance?.LerpProgress(FirstProgress, 1).Forget();
            await RemoteContentInitialization();
            await VexoKitInitialization();
            await LocalConfigInitialization();
            FontsComponent.Instance?.Initialize();
            World.Container.Install(Installer);
            World.Container.Start();
        }
        catch (Exception error)
        {
            State.ShowFailure(error);
            throw;
        }
    }

    private async Task RemoteContentInitialization()
    {
        State.SetProgressText(LoadingTexts.REMOTE_CONTENT);
        await RemoteContent.Initialize();
        await RemoteContent.CheckCatalogs();
    }

    private async Task VexoKitInitialization()
    {
        State.SetProgressText(LoadingTexts.REMOTE_CONFIG);
        await World.Waits.Until(() => VexoKit.isInitialized);
        await World.Waits.NextFrame();
        Log.Engine.Info("VexoKit services initialized.");
        VexoKit.hideBanner();
    }

    private async Task LocalConfigInitialization()
    {
        if (!BuildEnvironmentConfig.IsPrototype)
            return;
        State.SetProgressText(LoadingTexts.LOCAL_CONFIG);
        await LocalConfigProvider.Instance.Initialize();
        await World.Waits.NextFrame();
        Log.Engine.Info("Local config initialized.");
    }
}

/// <summary>Brings the developers' console into builds that are not for players.</summary>
public sealed class DebugConsoleComponent : Component
{
    public required BuildEnvironmentConfig BuildEnvironmentConfig { get; init; }

    public required Template Console { get; init; }

    public void Initialize()
    {
        if (BuildEnvironmentConfig.IsProduction)
            return;
        var settings = new DebugSettings(World);
        var isOn = settings.Get(DebugConst.CONSOLE_KEY, true);
        settings.Save(isOn, DebugConst.CONSOLE_KEY);
        if (isOn)
            World.Scenes.Spawn(Console);
    }
}
