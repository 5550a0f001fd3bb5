using System.Text;
using Zorvel.Config;
using Zorvel.Desktop;
using Zorvel.Framework.Builds;
using Zorvel.Framework.Network;
using Zorvel.Framework.Vexo;
using Zorvel.Progress.Server;

namespace Zorvel.Content.Tests.Startup;

public sealed class BuildSettingsTests : IDisposable
{
    private readonly string _folder = Directory.CreateTempSubdirectory("build-").FullName;

    public void Dispose() => Directory.Delete(_folder, recursive: true);

    [Theory]
    [InlineData("{}", false)]
    [InlineData("""{ "Kind": "Development" }""", true)]
    [InlineData("""{ "Logging": { "Production": { "Data": [{ "CategoryName": "Progress", "LogLevel": "Info" }] } } }""", true)]
    public void A_production_start_is_quiet_unless_it_is_asked(string settings, bool talks)
    {
        using var game = Start(settings);

        Assert.Equal(talks, game.Log.Count > 0);
    }

    [Fact]
    public void A_prototype_carries_its_configuration()
    {
        using var game = Start("""{ "Kind": "Prototype", "Version": "1.4.2" }""");

        Assert.Contains("ZorvelStateMachine enters ZorvelPreLevelState", game.Events);
        Assert.DoesNotContain(game.Log, line => line.Channel == LogChannel.Error);
        Assert.StartsWith("Zorvel 1.4.2 (1), Prototype", BuildInfoConfig.Instance.FullInfo);
    }

    [Fact]
    public void A_development_build_fetches_a_table_from_where_the_settings_say()
    {
        const string settings = """{ "Kind": "Development", "Spreadsheets": { "Host": "sheets.example", "Documents": { "balance": "abc" } } }""";

        using var game = Start(settings, world =>
        {
            world.Storage.Set("cfg_price_blocks_config", 2);
            world.Network.Route("https://sheets.example/spreadsheets/d/abc/", _ => WebAnswer.Of("LEVEL,PRICE_2\n0,7"));
        });

        Assert.Equal(7, game.Get<IConfigService>().PriceBlocksConfig.GetPrice(0));
    }

    [Fact]
    public async Task The_time_comes_from_the_server_that_the_settings_name()
    {
        using var game = Start("""{ "Publisher": { "TimeServer": "https://time.example/" } }""");
        game.World.Network.Route("https://time.example/", _ => new WebAnswer(200, [], new Dictionary<string, string> { ["date"] = "Sun, 01 Mar 2026 12:30:05 GMT" }));

        var time = NetworkTime.GetInternetTime(isLocalTime: false);
        game.Play(0.2f);

        Assert.Equal("2026-03-01T12:30:05.0000000Z", $"{await time:O}");
    }

    [Fact]
    public void A_page_with_an_address_goes_to_the_browser()
    {
        using var game = Start("""{ "Publisher": { "SupportPage": "https://help.example/zorvel" } }""");

        VexoKit.OpenSupportPage("no start");
        game.Play(0.2f);

        Assert.Contains("Device opened https://help.example/zorvel?topic=no%20start", game.Events);
        Assert.Equal("", game.Card);
    }

    [Fact]
    public void Without_a_store_an_outdated_game_says_what_to_do_before_it_ends_and_the_new_one_brings_the_gift()
    {
        using (var game = Start("""{ "Version": "0.0.1" }"""))
        {
            game.Hand.Tap("Update");
            game.Play(1);
            Assert.Contains("Version 0.0.1", game.Card);
            Assert.False(game.World.IsOver);

            game.Hand.Tap("OK");
            for (var frames = 0; frames < 5 && !game.World.IsOver; frames++)
                game.World.Frame();
            Assert.True(game.World.IsOver);
        }

        using var updated = Start("{}");
        var gift = Assert.Single(Assert.Single(updated.Get<LocalLetterService>().Letters).CollectablesModel.CollectablesArray);
        Assert.Equal((CollectableType.HardCurrency, 100), (gift.Type, gift.Count));
    }

    [Theory]
    [InlineData("--size 1x1", "--size: '1x1' is no size from 180x320")]
    [InlineData("--size wide", "--size: 'wide' is no size")]
    [InlineData("--size", "--size")]
    [InlineData("--showcase Nothing", "--showcase: 'Nothing' is none of ")]
    [InlineData("--showcase Crowd:plain,cobb", "--showcase: 'cobb' is none of ")]
    [InlineData("--language xx", "--language: 'xx' is none of en, ")]
    [InlineData("--build none", "--build: 'none' is none of production, ")]
    [InlineData("--server http://key@games.example", "--server: only https")]
    [InlineData("--server games.example:7350", "--server: only https")]
    [InlineData("--fast", "--fast")]
    [InlineData("--size 360x640 --build Prototype", "'Sever', line 3")]
    public void What_cannot_be_started_is_said_in_one_line(string arguments, string said)
    {
        File.WriteAllText(Path.Combine(_folder, BuildSettings.FileName), "{\n\"Version\": \"1.0\",\n\"Sever\": [] }");
        var errors = new StringWriter();

        var exit = new CommandLine().Run(["--save", _folder, .. arguments.Split(' ')], options => new ZorvelProgram(options).Dispose(), TextWriter.Null, errors);

        Assert.Equal(1, exit);
        Assert.Contains(said, Assert.Single(errors.ToString().Split('\n', StringSplitOptions.RemoveEmptyEntries)));
    }

    [Theory]
    [InlineData("null")]
    [InlineData("")]
    public void A_gap_in_a_list_is_a_mistake_with_a_line(string gap)
    {
        File.WriteAllText(Path.Combine(_folder, BuildSettings.FileName), $"{{\n\"Servers\": [{{ \"Host\": \"a.example\" }},{gap},] }}");

        Assert.Contains("'Servers[1]', line 2", Assert.Throws<BuildSettingsException>(() => BuildSettings.Read(_folder)).Message);
    }

    [Theory]
    [InlineData("", "https://named.example:443", "settled")]
    [InlineData("--server https://a%2Fb@games.example:7350", "https://games.example:7350", "a/b")]
    [InlineData("--server http://localhost:7350", "http://localhost:7350", "settled")]
    public void The_command_line_names_a_server_over_that_of_the_settings(string arguments, string address, string key)
    {
        File.WriteAllText(Path.Combine(_folder, BuildSettings.FileName), """
            { "Servers": [{ "Scheme": "https", "Host": "named.example", "ServerKey": "settled" }] }
            """);
        List<string> logins = [];

        new CommandLine().Run(["--save", _folder, .. arguments.Split(' ', StringSplitOptions.RemoveEmptyEntries)], Play, TextWriter.Null, TextWriter.Null);

        Assert.Equal([$"{key}:"], logins.Distinct());

        void Play(LaunchOptions options) => new StartedGame(options, world => world.Network.Route(new Uri(address).AbsoluteUri, request =>
        {
            logins.Add(Encoding.UTF8.GetString(Convert.FromBase64String(request.Headers.Authorization!.Parameter!)));
            return WebAnswer.Of("{}", 503);
        })).Dispose();
    }

    private StartedGame Start(string settings, Action<World>? prepare = null)
    {
        File.WriteAllText(Path.Combine(_folder, BuildSettings.FileName), settings);
        return new StartedGame(new LaunchOptions { DataFolder = _folder }, prepare);
    }
}
