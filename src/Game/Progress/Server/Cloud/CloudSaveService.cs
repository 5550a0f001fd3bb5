using Nakama;
using Newtonsoft.Json;
using Zorvel.Config;
using Zorvel.Framework.Builds;
using Zorvel.Framework.Logging;
using Zorvel.Progress.Local;

namespace Zorvel.Progress.Server;

/// <summary>Keeps a copy of the sections on the game's server. As a source it gives what was fetched last.</summary>
public interface ICloudSaveService : ISectionSource
{
    bool HasCachedProgress { get; }

    IReadOnlyDictionary<ProgressType, StorageObjectModel> CachedProgress { get; }

    /// <summary>Fetches the player's sections; tells whether the server has answered.</summary>
    Task<bool> CacheProgress();

    /// <summary>Sends all sections if any has changed, unless the cloud has come further than this device.</summary>
    /// <returns>Whether the cloud holds now what this device does.</returns>
    Task<bool> SaveProgress();

    /// <summary>The sections of any account. A failure is thrown.</summary>
    Task<ISectionSource> LoadProgress(IClient client, ISession session);
}

public sealed class CloudSaveService(
    IConfigService configService, ISessionService sessionService, NakamaProgressService nakamaProgressService,
    ProgressTransactionService transactions, LocalSaveService localSaveService, UncomparedSave uncomparedSave,
    DisplacedGoods displacedGoods, ServerConfig serverConfig) : ICloudSaveService
{
    private static readonly Dictionary<ProgressType, StorageObjectModel> Nothing = [];

    private Task<bool> _saving = Task.FromResult(false);
    private bool _isAsked;

    public bool HasCachedProgress => CachedProgress.Count > 0;

    public IReadOnlyDictionary<ProgressType, StorageObjectModel> CachedProgress { get; private set; } = Nothing;

    private bool IsOn => configService.StorageEnabled && sessionService.CanCall();

    public async Task<bool> CacheProgress()
    {
        if (!IsOn || await Fetch() is not { } stored)
            return false;
        CachedProgress = stored;
        return true;
    }

    public Task<bool> SaveProgress()
    {
        _isAsked = true;
        return _saving.IsCompleted ? _saving = SaveWhileAsked() : _saving;
    }

    public async Task<ISectionSource> LoadProgress(IClient client, ISession session) =>
        new CloudCopy(configService.StorageEnabled ? await nakamaProgressService.LoadProgress(client, session) : Nothing);

    public T? GetDataOfType<T>(ProgressType progressType) where T : class, IModelProgress =>
        new CloudCopy(CachedProgress).GetDataOfType<T>(progressType);

    /// <summary>What was bought while a save was on its way must not wait for the next won level.</summary>
    private async Task<bool> SaveWhileAsked()
    {
        var isSaved = false;
        while (_isAsked)
        {
            _isAsked = isSaved = false;
            await Log.CloudSave.Try("Error save progress: ", async () => isSaved = await SaveChanges());
        }
        return isSaved;
    }

    private async Task<bool> SaveChanges() => IsOn && (transactions.ComposeTransactions().Count == 0 || (await MayWrite() && await Upload()));

    /// <summary>Start-up may have gone on without the cloud's copy, and another device may have played since. A cloud that cannot be read is left alone.</summary>
    private async Task<bool> MayWrite()
    {
        if (await Fetch() is not { } stored)
            return false;
        var cloud = new CloudCopy(stored);
        if (stored.Count > 0 && (uncomparedSave.LostSections.Count > 0 || uncomparedSave.Compare(cloud, localSaveService) == CompareResult.Bigger))
        {
            Log.CloudSave.Warn("The cloud may have come further than this device, which takes that over at its next start.");
            return false;
        }
        displacedGoods.Note(cloud.GetDataOfType<ShopModel>(ProgressType.Shop), localSaveService.GetDataOfType<ShopModel>(ProgressType.Shop));
        uncomparedSave.Forget();
        return true;
    }

    private async Task<IReadOnlyDictionary<ProgressType, StorageObjectModel>?> Fetch()
    {
        var stored = await nakamaProgressService.LoadProgress();
        if (stored != null)
            MeetAccount();
        return stored;
    }

    private void MeetAccount()
    {
        if (sessionService.Session is { } session)
            uncomparedSave.Meet(session.UserId, serverConfig.ServerData().Address);
    }

    private async Task<bool> Upload()
    {
        // Another device may have written meanwhile. Beside its receipts, this one's purse would cost the player what he has paid for.
        localSaveService.CollectAllSaveData();
        var sent = Pending();
        Log.CloudSave.Info("Start save progress.");
        if (!await nakamaProgressService.UploadProgress(sent))
        {
            Log.CloudSave.Warn("The server has not taken the progress; it goes out again with the next save.");
            return false;
        }
        // What has changed again on the way stays pending.
        foreach (var (section, _) in Pending().Intersect(sent))
            transactions.ClearTransaction(section);
        Log.CloudSave.Info("End save progress.");
        // The write itself may have led to a new account in place of a deleted one.
        MeetAccount();
        uncomparedSave.Forget();
        return true;
    }

    private Dictionary<ProgressType, string> Pending() => transactions.ComposeTransactions()
        .Where(static pending => pending.Value != null)
        .ToDictionary(static pending => pending.Key, static pending => JsonConvert.SerializeObject(pending.Value, SerializationSettings.Settings));
}

/// <summary>The sections of one account, as they were read from the server.</summary>
public sealed class CloudCopy(IReadOnlyDictionary<ProgressType, StorageObjectModel> sections) : ISectionSource
{
    public T? GetDataOfType<T>(ProgressType progressType) where T : class, IModelProgress =>
        sections.TryGetValue(progressType, out var stored) ? SectionReading.Of(progressType, typeof(T), stored.ObjectJson).Model as T : null;
}

/// <summary>One section as the game's server stores it.</summary>
public sealed record StorageObjectModel(string ObjectJson, string Version);
