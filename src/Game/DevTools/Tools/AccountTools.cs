using Zorvel.Config.Overrides;
using Zorvel.Progress.Server;

namespace Zorvel.DevTools;

/// <summary>Who the player is, and what is stored of him. What deletes something ends the program, which would only write it again.</summary>
public sealed class AccountTools(
    World world, ISessionService sessionService, INakamaAccountService accountService, NakamaProgressService progressService,
    ICloudSaveService cloudSaveService, SlackPostMessage chat, DeviceIdService deviceIdService)
{
    private bool _isProcessing;

    public string DeviceId => world.Storage.GetText(DeviceIdService.Key);

    public string? PlayerId => sessionService.Session?.UserId is { Length: > 0 } id ? id : null;

    public void CopyDeviceId() => world.Device.Clipboard = DeviceId;

    public void CopyPlayerId()
    {
        if (PlayerId is { } id)
            world.Device.Clipboard = id;
    }

    /// <returns>What came of it.</returns>
    public string PostIdentity() => chat.PostMessage(
        $"Player ID: {PlayerId ?? "null"}\nDevice: {deviceIdService.Trace}\nDevice model: {world.Device.Model}\nDevice name: {world.Device.Name}\n");

    public void SaveAll() => Alone(cloudSaveService.SaveProgress, thenQuit: false).Forget();

    public void DeleteAccount() => Alone(accountService.DeleteAccount, thenQuit: true).Forget();

    public void DeleteProgress() => Alone(progressService.DeleteProgress, thenQuit: true).Forget();

    public void DeleteAll() => Alone(Wipe, thenQuit: true).Forget();

    public void DeleteCache()
    {
        ClearCache();
        world.AskToQuit();
    }

    private async Task Alone(Func<Task> work, bool thenQuit)
    {
        if (_isProcessing)
            return;
        _isProcessing = true;
        try
        {
            await work();
            if (thenQuit)
                world.AskToQuit();
        }
        finally
        {
            _isProcessing = false;
        }
    }

    /// <summary>Only the overrides of the configuration are left.</summary>
    private async Task Wipe()
    {
        await DeleteFromServer();
        TryClearCache();
        deviceIdService.Forget();
        var overrides = new PrefsData(world);
        overrides.SaveConfiguration();
        world.Storage.DeleteAll();
        overrides.RestoreConfiguration();
        world.Storage.Seal();
    }

    private async Task DeleteFromServer()
    {
        try
        {
            await progressService.DeleteProgress();
            await accountService.DeleteAccount();
        }
        catch (Exception error)
        {
            world.Log.Error($"Error delete account and progress: {error.Message}");
        }
    }

    private void TryClearCache()
    {
        try
        {
            ClearCache();
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            world.Log.Error($"Clear cache error: {error.Message}");
        }
    }

    private void ClearCache()
    {
        world.Log.Info($"Clear cache at {world.DataFolder.Path}");
        foreach (var folder in world.DataFolder.CacheFolders)
        {
            world.Log.Info($"Delete {folder}");
            Directory.Delete(folder, recursive: true);
        }
    }
}
