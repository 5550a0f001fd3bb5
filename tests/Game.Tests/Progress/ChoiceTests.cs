using Zorvel.Progress;
using Zorvel.Progress.Local;
using Zorvel.Progress.Server;

namespace Zorvel.Tests.Progress;

public class ChoiceTests
{
    private const string Local = """{"IsMigration":true,"LevelShowNumber":12,"GeneralProgressData":{"maxReachedLogicalStage":5}}""";

    [Theory]
    [InlineData("""{"LevelShowNumber":13}""", null, 13, false)]
    [InlineData("""{"LevelShowNumber":11,"GeneralProgressData":{"maxReachedLogicalStage":9}}""", null, 12, true)]
    [InlineData("""{"LevelShowNumber":12,"GeneralProgressData":{"maxReachedLogicalStage":7}}""", null, 12, false)]
    [InlineData("""{"LevelShowNumber":80}""", """{"PurchasesTotalAmount":4.99}""", 12, true)]
    [InlineData(Local, """{"PurchasesTotalAmount":9.99}""", 12, false)]
    [InlineData("damaged", null, 12, true)]
    public void The_copy_that_has_come_further_wins(string remoteBattle, string? remoteShop, int level, bool isSent)
    {
        var cloud = new Cloud { [ProgressType.Battle] = remoteBattle, [ProgressType.Shop] = remoteShop ?? """{"PurchasesTotalAmount":9.99}""" };
        using var game = new SavedGame(cloud: cloud);
        game.Storage.Set("Battle", Local);
        game.Storage.Set("Shop", """{"PurchasesTotalAmount":9.99}""");

        game.Begin();

        Assert.Equal(level, game.Get<IBattleProgress>().Model.LevelShowNumber);
        Assert.Equal(isSent, cloud.IsSent);
    }

    [Theory]
    [InlineData("ClassicLevelShowNumKey", 12)]
    [InlineData("nothing", 3)]
    public void An_older_save_is_compared_with_the_cloud_and_an_empty_device_takes_it(string key, int level)
    {
        using var game = new SavedGame(cloud: new Cloud { [ProgressType.Battle] = """{"LevelShowNumber":3}""" });
        game.Storage.Set(key, 12);

        game.Begin();

        Assert.Equal(level, game.Get<IBattleProgress>().Model.LevelShowNumber);
    }

    [Theory]
    [InlineData("damaged", 5)]
    [InlineData("""{"BackpackLevel":7,"BackpackGoldCount":"much"}""", 7)]
    public void Of_a_damaged_section_in_the_cloud_all_is_taken_that_can_be_read(string hero, int backpack)
    {
        var cloud = new Cloud { [ProgressType.Battle] = """{"LevelShowNumber":80}""", [ProgressType.Hero] = hero };
        using var game = new SavedGame(cloud: cloud);
        game.Storage.Set("Hero", """{"IsMigration":true,"BackpackLevel":5}""");

        game.Begin();

        Assert.Equal(80, game.Get<IBattleProgress>().Model.LevelShowNumber);
        Assert.Contains($"\"BackpackLevel\":{backpack}", game.Storage.GetText("Hero"));
    }

    private sealed class Cloud : Dictionary<ProgressType, string>, ICloudSaveService
    {
        public bool IsSent { get; private set; }

        public bool HasCachedProgress => Count > 0;

        public IReadOnlyDictionary<ProgressType, StorageObjectModel> CachedProgress =>
            this.ToDictionary(section => section.Key, section => new StorageObjectModel(section.Value, ""));

        public Task<bool> CacheProgress() => Task.FromResult(true);

        public Task<bool> SaveProgress()
        {
            IsSent = true;
            return Task.FromResult(true);
        }

        public Task<ISectionSource> LoadProgress(Nakama.IClient client, Nakama.ISession session) => throw new NotSupportedException();

        public T? GetDataOfType<T>(ProgressType progressType) where T : class, IModelProgress =>
            new CloudCopy(CachedProgress).GetDataOfType<T>(progressType);
    }
}
