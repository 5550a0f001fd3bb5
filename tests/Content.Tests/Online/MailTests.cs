using Newtonsoft.Json.Linq;
using Zorvel.Content.Tests.Modes;
using Zorvel.Framework.Startup;
using Zorvel.Progress;
using Zorvel.Progress.Server;
using Zorvel.Services;
using Zorvel.Services.Currencies;
using Zorvel.Ui.Mail;
using Zorvel.Ui.Rewards;

namespace Zorvel.Content.Tests.Online;

public sealed class MailTests : OnlineTests
{
    private PlayedGame Game => One.Game;

    private long Gems => Game.Get<HardCurrencyService>().Amount;

    [Fact]
    public void Only_unclaimed_letters_that_carry_something_are_listed_newest_first()
    {
        Server.Letters.AddRange([Letter("old", hour: 10), Letter("new", hour: 12), Letter("empty", gifts: "[]"), Letter("odd", gifts: "7"), Letter("had")]);
        One.Start();
        Server.State.Accounts[0].ClaimedLetters.Add("had");

        Assert.Equal(["new", "old"], One.Start().Game.Get<CloudLetterService>().Letters.Select(letter => letter.Letter!.Id));
    }

    [Fact]
    public void A_server_that_takes_its_time_holds_nobody_up_and_its_letters_come_later()
    {
        Server.Letters.Add(Letter("late"));
        One.Start();

        One.Start(world => world.Network.Slowness = request => Is(request, "GET", "/mails/list") ? 14 : 0);
        Assert.InRange(Game.World.Clock.Time, 4, 7);
        Assert.False(Game.Get<CloudLetterService>().HasUnclaimedLetters);

        Game.Play(10);
        Assert.True(Game.Get<CloudLetterService>().HasUnclaimedLetters);
    }

    [Fact]
    public void A_server_that_hangs_once_the_player_is_signed_in_is_named_and_not_waited_for_long()
    {
        One.Start();
        List<string> shown = [];

        One.Start(world =>
        {
            world.Network.Slowness = static request => Hangs(request) ? 10 : 0;
            Server.Interference = static request => Hangs(request) ? WebAnswer.Failed("No answer") : null;
            world.Waits.Seconds(8).ContinueWith(_ => shown.Add(ProgressComponent.Instance!.ExtraText), TaskContinuationOptions.ExecuteSynchronously);
        });
        Game.PlayUntil("enters ZorvelPreLevelState", 30);

        Assert.Equal(["Waiting for the game server..."], shown);
        Assert.InRange(Game.World.Clock.Time, 10, 18);

        static bool Hangs(HttpRequestMessage request) =>
            request.RequestUri!.AbsolutePath is var path && (path.StartsWith("/v2/") || path.StartsWith("/api/")) && !path.Contains("/authenticate/");
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_letter_pays_once_whatever_the_server_answers(bool isRefused)
    {
        const string Id = "../odd id?#";
        Server.Letters.Add(Letter(Id));
        if (isRefused)
            Refuse("PUT", "/claimed");
        OpenMail();
        var before = Gems;

        Tap("Letter 1");
        Assert.Equal("<size=900>Hello</size>", Game.Panel<MailPopup>().Title.PlainText);
        Tap("Close");
        Tap("Letter 1");
        Assert.Equal(0, Game.World.Clock.Scale);
        Tap("Claim");
        Game.Play(2);
        Tap("Claim");

        Assert.Equal((before + 30, 1f), (Gems, Game.World.Clock.Scale));
        Assert.Equal(!isRefused, Server.State.Accounts[0].ClaimedLetters.Contains(Id));
        Server.Interference = null;
        Assert.Empty(One.Start().Game.Get<CloudLetterService>().Letters);
        Game.Play(1);
        Assert.Contains(Id, Server.State.Accounts[0].ClaimedLetters);
    }

    /// <summary>At the next start the cloud has come further or not.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_letter_counts_as_claimed_only_when_the_cloud_holds_its_gifts(bool isReplaced)
    {
        Server.Letters.Add(Letter("gift"));
        OpenMail();
        One.Upload();
        var before = Gems;
        Refuse("PUT", "/storage");
        Tap("Letter 1");
        Tap("Claim");
        Game.Play(2);
        var account = Server.State.Accounts[0];
        Assert.Empty(account.ClaimedLetters);

        Server.Interference = null;
        if (isReplaced)
        {
            var battle = JObject.Parse(account.Objects["battle_collcetion/battle_key"]);
            battle["LevelShowNumber"] = 50;
            account.Objects["battle_collcetion/battle_key"] = battle.ToString();
        }
        One.Start().Game.Play(1);

        Assert.Equal(isReplaced ? before : before + 30, Gems);
        Assert.Equal(isReplaced, Game.Get<CloudLetterService>().HasUnclaimedLetters);
        Assert.Equal(!isReplaced, account.ClaimedLetters.Contains("gift"));
        Assert.Contains($":{Gems}", account.Objects["currency_collcetion/currency_key"]);
    }

    /// <summary>Earlier versions kept them in two other places.</summary>
    [Theory]
    [InlineData("Shop", """{"PaidLetters":["gift"]}""")]
    [InlineData("PaidLetters", "other gift")]
    public void What_has_paid_into_an_older_save_never_pays_again(string key, string paid)
    {
        Server.Letters.AddRange([Letter("gift"), Letter("had")]);
        One.Start();
        Server.State.Accounts[0].ClaimedLetters.Add("had");
        One.Game.World.Storage.Set("Shop", "{}");
        One.Game.World.Storage.Set(key, paid);

        One.Start().Game.Play(1);

        Assert.False(Game.Get<CloudLetterService>().HasUnclaimedLetters);
        Assert.Contains("gift", Server.State.Accounts[0].ClaimedLetters);
        Assert.Subset(Game.Get<IShopProgress>().Model.GrantedLetters!.ToHashSet(), new HashSet<string> { "gift", "had" });
    }

    [Fact]
    public void A_gift_that_gave_way_to_another_devices_progress_is_offered_again_and_once()
    {
        One.GamesAccount = Other.GamesAccount = "ada";
        Server.Letters.Add(Letter("gift"));
        OpenMail();
        One.Upload();
        Other.Start();
        Tap("Letter 1");
        Tap("Claim");
        Game.Play(2);
        Assert.Contains("gift", Server.State.Accounts[0].ClaimedLetters);
        Other.Level = 5;
        Other.Upload();

        foreach (var isOffered in new[] { true, false })
        {
            One.Start().Game.PlayUntil("enters ZorvelPreLevelState");
            Assert.Equal((5, isOffered), (One.Level, Game.Get<CloudLetterService>().HasUnclaimedLetters));
            foreach (var letter in Game.Get<CloudLetterService>().Letters)
                One.Do<CloudLetterService>(letters => letters.ClaimLetter(letter));
        }
        One.Level = 6;
        One.Upload();
        Assert.Equal((6, false), (Other.Start().Level, Other.Game.Get<CloudLetterService>().HasUnclaimedLetters));
    }

    [Fact]
    public void A_letter_that_has_paid_pays_no_more_in_the_account_that_follows_a_deleted_one()
    {
        Server.Letters.Add(Letter("gift"));
        OpenMail();
        Tap("Letter 1");
        Tap("Claim");
        Game.Play(2);
        One.Start();
        Server.State.Accounts.Clear();

        One.Upload().Start();

        Assert.Empty(Game.Get<CloudLetterService>().Letters);
        Assert.Single(Server.State.Accounts);
    }

    [Theory]
    [InlineData("""[{"Type":19,"Count":5},{"Type":6,"Count":3}]""", 2)]
    [InlineData("""[{"Type":99,"Count":5}]""", 0)]
    public void The_rewards_are_shown_if_there_are_any(string gifts, int views)
    {
        Server.Letters.Add(Letter("gift", gifts: gifts));
        OpenMail();
        Tap("Letter 1");
        Tap("Claim");

        var rewards = Game.Panel<GameRewardsPanel>();
        Assert.Equal((views > 0, views), (rewards.IsShown, rewards.GameRewardsFactory.Views.All.Count));
    }

    [Fact]
    public void Each_letter_opens_at_its_beginning()
    {
        Server.Letters.Add(Letter("long"));
        Server.Letters[0]["description"] = string.Concat(Enumerable.Repeat("Dear hero!\n", 40));
        OpenMail();
        Tap("Letter 1");
        var page = Game.Panel<MailPopup>().Page;
        Game.Hand.Drag(Game.Hand.OnScreen(540, 1100), Game.Hand.OnScreen(540, 800));
        Assert.NotEqual(1, page.NormalizedPosition.Y, 0.01);

        Tap("Close");
        Tap("Letter 1");

        Assert.Equal(1, page.NormalizedPosition.Y, 0.01);
    }

    [Fact]
    public void A_letter_shown_without_the_list_tells_whether_it_has_paid()
    {
        OpenMail();
        var (mail, before) = (Game.Panel<MailPanel>(), Gems);
        Game.Get<AppService>().CreateNewVersionLetter();
        var letters = Game.Get<LocalLetterService>();

        foreach (var (taps, pays) in new (string[], bool)[] { (["Close"], false), (["Claim", "Claim"], true) })
        {
            bool? hasPaid = null;
            mail.ShowCustomLetter(Assert.Single(letters.Letters)).ContinueWith(shown => hasPaid = shown.Result, TaskContinuationOptions.ExecuteSynchronously);
            foreach (var button in taps)
            {
                Game.Play(2);
                Assert.Null(hasPaid);
                Tap(button);
            }
            Assert.Equal((pays, false, false, 1f), (hasPaid, mail.IsShown, mail.LetterPopup.IsShown, Game.World.Clock.Scale));
        }

        Assert.Equal((before + 100, false), (Gems, letters.HasUnclaimedLetters));
    }

    private static JObject Letter(string id, int hour = 9, string gifts = """[{"Type":0,"Count":30}]""") => JObject.Parse(
        $$"""{"id":"{{id}}","title":"<size=900>Hello</size>","created_at":"2026-03-01T{{hour:00}}:00:00Z","attachment":{"CollectablesArray":{{gifts}} } }""");

    private void OpenMail()
    {
        One.Start().Game.PlayUntil("enters ZorvelGameLoopState");
        Game.LoseAttempt();
        Game.Play(3);
        Tap("settings", "Mail");
    }

    private void Tap(params string[] buttons) => Game.TapThrough(buttons);
}
