using Zorvel.Config.Overrides;
using Zorvel.Framework.Builds;
using Zorvel.Framework.Logging;
using Zorvel.Framework.Vexo;
using Zorvel.Services.Levels;

namespace Zorvel.DevTools;

/// <summary>What this build is and who plays it, the switches that outlive a run, and what deletes the player.</summary>
public sealed class DebugBuildPagePresenter(
    World world, IDebugSettings settings, InGameDebugViewFactory viewFactory, AccountTools account, LevelSequenceService levelSequenceService,
    RewardSequenceService rewardSequenceService, IConfigurationService configurationService) : DebugPagePresenterBase
{
    private readonly PrefsData _overrides = new(world);
    private string _chatAnswer = "";

    public override IEnumerable<DebugRow> Rows() => [.. Facts(), .. Switches(), new DebugSection("Account and data", Account())];

    private IEnumerable<DebugRow> Facts() =>
    [
        new DebugReport("Version", static () => BuildInfoConfig.Instance.FullInfo),
        new("Level sequence", new DebugValue(() => levelSequenceService.Current().Name)),
        new("Reward sequence", new DebugValue(() => rewardSequenceService.Current().Name)),
        new("Device", new DebugValue(() => account.DeviceId)),
        new("Player", new DebugValue(() => account.PlayerId ?? "not signed in")),
        new("Language", Languages()),
        new(
            "",
            new DebugButton("Configuration", () => Configure().Forget()),
            new DebugButton("Publisher's kit", static () => VexoKitUI.getInstance().ShowDebugMenu())),
        new(
            "Overrides",
            new DebugButton("Copy all", () => world.Device.Clipboard = _overrides.JsonConfiguration()),
            new DebugButton("Paste", () => _overrides.ApplyConfiguration(world.Device.Clipboard))),
    ];

    private IEnumerable<DebugRow> Switches() =>
    [
        new("FPS", new DebugSwitch(false, Showing<FpsStats>(viewFactory.CreateFpsCounter))),
        new("Profiler", new DebugSwitch(false, Showing<ProfilerStats>(viewFactory.CreateProfiler))),
        new("Log console", DebugSwitch.Saved(settings, DebugConst.CONSOLE_KEY, Showing<LogConsole>(viewFactory.CreateConsole))),
        new("Analytics logs", DebugSwitch.Saved(settings, DebugConst.ANALYTICS_KEY)),
        new("Battle summary", DebugSwitch.Saved(settings, DebugConst.BATTLE_SUMMARY_KEY)),
        new("Ads off", DebugSwitch.Saved(settings, DebugConst.ADS_STATE_KEY)),
        new("Debug levels", DebugSwitch.Saved(settings, DebugConst.LEVEL_SEQUENCE_KEY)),
    ];

    private IEnumerable<DebugRow> Account() =>
    [
        new("Copy", new DebugButton("Device ID", account.CopyDeviceId), new DebugButton("Player ID", account.CopyPlayerId)),
        new("Send", new DebugButton("Progress to cloud", account.SaveAll), new DebugButton("IDs to chat", () => _chatAnswer = account.PostIdentity())),
        new DebugReport("Chat", () => _chatAnswer),
        new("Delete and quit", Deleting("Cache", account.DeleteCache), Deleting("Cloud progress", account.DeleteProgress)),
        new("Delete and quit", Deleting("Account", account.DeleteAccount), Deleting("Everything", account.DeleteAll)),
    ];

    private async Task Configure()
    {
        await viewFactory.BringConfiguration();
        await configurationService.Show(isForce: true);
    }

    /// <summary>There is one of its kind at most.</summary>
    private Action<bool> Showing<T>(Func<Node> create) where T : Component => isOn =>
    {
        var shown = world.Scenes.Find<T>();
        if (!isOn)
            shown?.Node.Destroy();
        else if (shown == null)
            create();
    };

    private static DebugButton Deleting(string caption, Action delete) => new(caption, delete, IsDangerous: true);

    private static DebugChoice Languages() => new(
        [.. Enum.GetValues<VexoKitLanguage>().Select(static language => $"{(int)language}. {language}")], (int)VexoKit.getCurrentLanguage(),
        static index =>
        {
            VexoKit.overrideSystemLanguage((VexoKitLanguage)index);
            Log.App.Info("New language: {0}", VexoKit.getCurrentLanguage());
        });
}
