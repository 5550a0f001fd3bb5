using Nakama;
using Zorvel.Framework.Logging;
using Zorvel.Progress.Server;

namespace Zorvel.Progress.Local;

/// <summary>Decides once a start with which copy of the player's state the game goes on.</summary>
public sealed class ProgressResolverService(
    ICloudSaveService cloudSaveService, LocalSaveService localSaveService, IShopProgress shopProgress, UncomparedSave uncomparedSave,
    DisplacedGoods displacedGoods)
{
    /// <summary>Fails if an account cannot be read: taken for empty, it would lose its identity to the other for good.</summary>
    public async Task<bool> IsDeviceIdProgressBigger(IClient client, ISession deviceId, ISession social)
    {
        var ofDevice = ProgressMeasure.Of(await cloudSaveService.LoadProgress(client, deviceId));
        return ofDevice.CompareTo(ProgressMeasure.Of(await cloudSaveService.LoadProgress(client, social))) == CompareResult.Bigger;
    }

    public async Task PickBestSaveBetweenLocalAndRemote()
    {
        try
        {
            var hasLocal = LoadLocal();
            // Who played on before a slow cloud has answered would lose what he reaches to what it holds.
            var hasAnswer = await cloudSaveService.CacheProgress();
            var hasRemote = cloudSaveService.HasCachedProgress;
            Log.Progress.Info("Has local progress: => {0}", hasLocal);
            Log.Progress.Info("Has remote progress: => {0}", hasRemote);
            var remote = !hasRemote ? CompareNothingWithLocal(hasAnswer) : hasLocal ? CompareRemoteWithLocal() : CompareResult.Bigger;
            Choose(remote);
            if (hasAnswer)
                uncomparedSave.Forget();
            if (remote == CompareResult.Less)
                await SaveLocal();
        }
        catch (Exception error)
        {
            Log.Progress.Error($"Progress resolver error: {error.Message}");
        }
    }

    /// <summary>Tells whether there was anything; what comes from an older save counts as well.</summary>
    private bool LoadLocal()
    {
        localSaveService.Initialize();
        var wasSaved = localSaveService.HasSavedProgress;
        localSaveService.LoadProgress(false);
        var isOlder = localSaveService.MigrationProgress();
        // An earlier run may not have sent its changes.
        localSaveService.CollectAllSaveData();
        if (!isOlder && !wasSaved)
            BeginAnew();
        return isOlder || wasSaved;
    }

    private void BeginAnew()
    {
        uncomparedSave.Note();
        shopProgress.Model.GrantedLetters = [];
        shopProgress.SaveData(true);
    }

    private CompareResult CompareRemoteWithLocal()
    {
        var result = uncomparedSave.Compare(cloudSaveService, localSaveService);
        Log.Progress.Info("Is remote progress bigger than local: => {0}", result);
        return result;
    }

    /// <summary>An empty account gets the save at once, but no fresh one: a second device that began without the cloud would lose to it.</summary>
    private CompareResult CompareNothingWithLocal(bool hasAnswer) =>
        hasAnswer && ProgressMeasure.Of(localSaveService).IsPastFresh ? CompareResult.Less : CompareResult.Equal;

    private void Choose(CompareResult remote)
    {
        var (ofCloud, ofDevice) = (cloudSaveService.GetDataOfType<ShopModel>(ProgressType.Shop), shopProgress.Model);
        if (remote == CompareResult.Bigger)
        {
            displacedGoods.Note(ofDevice, ofCloud);
            Take(cloudSaveService.CachedProgress);
        }
        else if (remote == CompareResult.Less)
        {
            displacedGoods.Note(ofCloud, ofDevice);
            if (uncomparedSave.LostSections is [_, ..] lost)
                Take(cloudSaveService.CachedProgress.IntersectBy(lost, static section => section.Key));
        }
    }

    private async Task SaveLocal()
    {
        Log.CloudSave.Info("Save local progress in cloud");
        await cloudSaveService.SaveProgress().ForAWhile();
    }

    private void Take(IEnumerable<KeyValuePair<ProgressType, StorageObjectModel>> sections)
    {
        foreach (var (progressType, stored) in sections)
        {
            Log.Progress.Info("Override progress with cloud save: {0}", progressType);
            localSaveService.SetData(progressType, stored.ObjectJson);
        }
        localSaveService.LoadProgress(true);
    }
}

/// <summary>How far a copy of the player's state has come: what was paid counts first, then levels, stages and bosses.</summary>
public readonly record struct ProgressMeasure(decimal Purchases, int Level, int Stage, int BossLevel)
{
    /// <summary>Whether anything has been paid or reached yet.</summary>
    public bool IsPastFresh => CompareTo(Of(new BattleModel(), new BossModel(), new ShopModel())) == CompareResult.Bigger;

    public static ProgressMeasure Of(BattleModel? battle, BossModel? boss, ShopModel? shop) => new(
        shop?.PurchasesTotalAmount ?? 0,
        battle == null ? 0 : Math.Max(battle.LevelShowNumber, battle.LevelIndex + 1),
        battle?.GeneralProgressData.maxReachedLogicalStage ?? 0,
        boss?.LevelIndex ?? 0);

    public static ProgressMeasure Of(ISectionSource source) => Of(
        source.GetDataOfType<BattleModel>(ProgressType.Battle),
        source.GetDataOfType<BossModel>(ProgressType.Boss),
        source.GetDataOfType<ShopModel>(ProgressType.Shop));

    public CompareResult CompareTo(ProgressMeasure other) =>
        (Purchases, Level, Stage, BossLevel).CompareTo((other.Purchases, other.Level, other.Stage, other.BossLevel)) switch
        {
            < 0 => CompareResult.Less,
            0 => CompareResult.Equal,
            > 0 => CompareResult.Bigger,
        };
}

/// <summary>Whether one copy of the player's state has come further than the other.</summary>
public enum CompareResult
{
    Less = 0,
    Equal = 1,
    Bigger = 2,
}
