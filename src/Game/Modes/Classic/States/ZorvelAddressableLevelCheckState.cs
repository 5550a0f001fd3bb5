using Zorvel.Data;
using Zorvel.Framework.Logging;
using Zorvel.Framework.Network;
using Zorvel.Framework.Panels;
using Zorvel.Framework.States;
using Zorvel.Framework.Vexo;
using Zorvel.Modes.Loading;
using Zorvel.Services;
using Zorvel.Services.Levels;
using Zorvel.Ui.Panels;

namespace Zorvel.Modes.Classic;

/// <summary>Gets the assets of the level into memory, behind the curtain, and those of the next one on their way.</summary>
public sealed class ZorvelAddressableLevelCheckState(
    World world, IPanelService panelService, ILevelLoadingService levelLoadingService, LevelSequenceService levelSequenceService,
    GeneralProgressService generalProgressService) : State
{
    public override async Task Enter()
    {
        SetProgressText("Downloading and start level...");
        var curtain = await panelService.GetPanel<FinalCurtainUI>(PanelName.FinalCurtain);
        curtain.EnableLoading();
        var level = GetLevel(generalProgressService.LevelGlobalIndex);
        while (!await TryLoad(level))
        {
            curtain.ShowImmediately();
            await WaitForRetry();
        }
        world.Workers.GiveMemoryBack();
        LoadNextLevel();
        HideProgress();
        curtain.DisableLoading();
        StateMachine.EnterState<ZorvelLoadLevelState>();
    }

    private LevelConfig GetLevel(int index) => levelSequenceService.Current().GetClassicLevel(index).LevelConfig;

    /// <summary>While the player is busy with this level; should it fail, the next visit tries again.</summary>
    private void LoadNextLevel() => TryLoad(GetLevel(generalProgressService.LevelGlobalIndex + 1), withProgress: false).Forget();

    private async Task<bool> TryLoad(LevelConfig level, bool withProgress = true)
    {
        if (levelLoadingService.IsLoaded(level.Id) == LevelLoadStatus.Loaded)
            return true;
        try
        {
            var size = await level.GetDownloadSize();
            Log.Assets.Debug("Required to download for <{0}> {1} bytes", level.Name, size);
            await (withProgress && size > 0 ? LoadWithProgress(level) : levelLoadingService.LoadLevel(level));
            return true;
        }
        catch (Exception error)
        {
            Log.Assets.Error($"Load level exception: => {error.Message}");
            return false;
        }
    }

    private async Task LoadWithProgress(LevelConfig level)
    {
        var loading = levelLoadingService.LoadLevel(level);
        var data = levelLoadingService.GetLevelLoadingData(level.Id);
        SetProgressText($"Downloading level {generalProgressService.LevelShowNumber}");
        ShowProgress();
        ShowLoaded();
        data.ItemLoaded += ShowLoaded;
        try
        {
            await loading;
        }
        finally
        {
            data.ItemLoaded -= ShowLoaded;
        }

        void ShowLoaded() => SetProgressValue((float)data.Progress.Values.Count(static isLoaded => isLoaded) / data.Progress.Count);
    }

    /// <summary>Until the player tries again with the connection that is needed.</summary>
    private async Task WaitForRetry()
    {
        var isConnected = await IsConnected();
        Log.Assets.Error(isConnected ? "Cdn has issues broken" : "Not internet to load bundle");
        await HideLoadingScreen(true);
        var panel = await panelService.GetPanel<BadConnectionPanel>(PanelName.BadConnectionPanel);
        panel.InitializeAsContentLoading(isConnected);
        panel.HideImmediately();
        panel.Show();
        var isPressed = false;
        panel.HideButton.OnClicked += () => isPressed = true;
        await world.Waits.Until(() => isPressed);
        await panel.HidePanel();
    }

    private static Task<bool> IsConnected() => NetworkConnection.CheckNetworkAvailable(VexoKitApp.Instance.RuntimeEndpoint);
}
