using Zorvel.Data;
using Zorvel.Framework.Logging;
using Zorvel.Framework.Network;
using Zorvel.Framework.Panels;
using Zorvel.Framework.Startup;
using Zorvel.Framework.States;
using Zorvel.Framework.Vexo;
using Zorvel.Modes.Loading;
using Zorvel.Ui.Panels;

namespace Zorvel.Modes;

/// <summary>Gets the assets of a level into memory, behind the curtain. If that fails the player is told, and tries again.</summary>
public sealed class LevelLoader(
    World world, IPanelService panelService, ILevelLoadingService levelLoadingService, ModePanels panels)
{
    private LevelConfig? _ahead;

    /// <param name="number">As the player knows the level.</param>
    /// <param name="mayGiveUp">Whether he can turn back instead.</param>
    /// <returns>False if he did.</returns>
    public async Task<bool> Load(LevelConfig level, int number, bool mayGiveUp = false)
    {
        var curtain = panels.FinalCurtain;
        curtain.EnableLoading();
        var isWanted = true;
        while (isWanted && !await TryLoad(level, number))
        {
            curtain.ShowImmediately();
            isWanted = await AskForRetry(mayGiveUp);
        }
        world.Workers.GiveMemoryBack();
        State.HideProgress();
        curtain.DisableLoading();
        return isWanted;
    }

    /// <summary>While the player is busy with another level; should it fail, the next load tries again.</summary>
    public void LoadAhead(LevelConfig level)
    {
        _ahead = level;
        TryLoad(level, shownNumber: null).Forget();
    }

    /// <summary>
    /// Gives back what was loaded ahead, unless it looks like the present level. Once painted and rendered, another world comes back in a moment;
    /// through a whole battle it would only take memory.
    /// </summary>
    public void LeaveNextWorld(WorldConfig present)
    {
        if (_ahead?.World.Name != present.Name)
            LeaveNextLevel();
        _ahead = null;
    }

    /// <summary>Gives back what was loaded ahead, for a player who turns to something else.</summary>
    public void LeaveNextLevel()
    {
        if (_ahead is { } next)
            levelLoadingService.Unload(next);
        _ahead = null;
    }

    private async Task<bool> TryLoad(LevelConfig level, int? shownNumber)
    {
        if (levelLoadingService.IsLoaded(level.Id) == LevelLoadStatus.Loaded)
            return true;
        try
        {
            var size = await level.GetDownloadSize();
            Log.Assets.Debug("Required to download for <{0}> {1} bytes", level.Name, size);
            await (shownNumber is { } number && size > 0 ? LoadWithProgress(level, number) : levelLoadingService.LoadLevel(level));
            return true;
        }
        catch (Exception error)
        {
            Log.Assets.Error($"Load level exception: => {error.Message}");
            return false;
        }
    }

    private async Task LoadWithProgress(LevelConfig level, int number)
    {
        var loading = levelLoadingService.LoadLevel(level);
        var data = levelLoadingService.GetLevelLoadingData(level.Id);
        State.SetProgressText(LoadingTexts.LEVEL, $"{number}");
        State.ShowProgress();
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

        void ShowLoaded() => State.SetProgressValue((float)data.Progress.Values.Count(static isLoaded => isLoaded) / data.Progress.Count);
    }

    private async Task<bool> AskForRetry(bool mayGiveUp)
    {
        var isConnected = await NetworkConnection.CheckNetworkAvailable(VexoKitApp.Instance.RuntimeEndpoint);
        Log.Assets.Error(isConnected ? "Cdn has issues broken" : "Not internet to load bundle");
        await State.HideLoadingScreen(true);
        var panel = await panelService.GetPanel<BadConnectionPanel>(PanelName.BadConnectionPanel);
        panel.InitializeAsContentLoading(isConnected, mayGiveUp);
        panel.HideImmediately();
        panel.Show();
        bool? triesAgain = null;
        panel.HideButton.OnClicked += () => triesAgain ??= true;
        panel.BackButton.OnClicked += () => triesAgain ??= false;
        await world.Waits.Until(() => triesAgain != null);
        await panel.HidePanel();
        return triesAgain == true;
    }
}
