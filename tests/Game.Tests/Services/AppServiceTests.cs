using Zorvel.Config;
using Zorvel.Framework.Vexo;
using Zorvel.Progress;
using Zorvel.Progress.Server;
using Zorvel.Services;
using Zorvel.Tests.Config;
using Zorvel.Tests.Progress;

namespace Zorvel.Tests.Services;

public class AppServiceTests
{
    [Theory]
    [InlineData("1.4.9", "1.5.0", true)]
    [InlineData("2.0.0", "1.5.0", false)]
    [InlineData("1.10.0", "1.9.9", false)]
    [InlineData("1.5.0", "1.5.0", false)]
    [InlineData("1.5", "1.6.0", false)]
    [InlineData("1.2.0b", "2.0.0", true)]
    [InlineData("1.2.0b", "1.2.1", false)]
    public void Only_an_older_version_must_be_updated(string current, string minimum, bool isForced) =>
        Assert.Equal(isForced, AppService.CheckForceUpdate(current, minimum));

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public async Task A_recommended_update_is_offered_once_and_its_gift_comes_once(bool isAccepted)
    {
        using var game = new SavedGame().Begin();
        var kit = new TestKit();
        kit.GameConfig["app_config"] = """{"MinSupportedVersion":"0.9.0","SoftUpdateVersions":["1.0.0"],"AppUpdateGemsReward":100}""";
        game.World.Container.BindInstance<IVKManager>(kit);
        game.World.Container.BindInstance<IConfigService>(TestKit.Production(game.World));
        game.World.Container.Bind<LocalLetterService>();
        game.World.Container.Bind<LocalizationService>();
        var question = new Question(isAccepted);
        game.World.Container.BindInstance<IAppUpdateQuestion>(question);
        var service = game.World.Container.Create<AppService>();
        service.CreateNewVersionLetter();

        await service.CheckNewVersion();
        await service.CheckNewVersion();

        Assert.Equal([false], question.Asked);
        Assert.Equal("1.0.0", game.Get<ICommonProgress>().Model.SoftAppVersion);
        Assert.Equal(isAccepted ? [100L] : [], game.Get<LocalLetterService>().Letters.Select(letter => letter.CollectablesModel.CollectablesArray[0].Count));
    }

    private sealed class Question(bool isAccepted) : IAppUpdateQuestion
    {
        public List<bool> Asked { get; } = [];

        public bool CanAsk => true;

        public Task<bool> Ask(bool isForced)
        {
            Asked.Add(isForced);
            return Task.FromResult(isAccepted);
        }
    }
}
