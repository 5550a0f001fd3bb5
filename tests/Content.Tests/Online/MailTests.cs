using Newtonsoft.Json.Linq;
using Zorvel.Content.Tests.Modes;
using Zorvel.Modes;
using Zorvel.Progress.Server;
using Zorvel.Services.Currencies;
using Zorvel.Ui.Mail;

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

        Assert.Equal(["new", "old"], One.Start().Game.Get<ICloudLetterService>().Letters.Select(letter => letter.Letter!.Id));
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
        var hand = OpenMail();
        var before = Gems;

        Tap(hand, "Letter 1");
        Assert.Equal("<size=900>Hello</size>", Game.Panel<MailPopup>().Title.PlainText);
        Tap(hand, "Close");
        Tap(hand, "Letter 1");
        Assert.Equal(0, Game.World.Clock.Scale);
        Tap(hand, "Claim");
        Game.Play(2);
        Tap(hand, "Claim");

        Assert.Equal((before + 30, 1f), (Gems, Game.World.Clock.Scale));
        Assert.Equal(!isRefused, Server.State.Accounts[0].ClaimedLetters.Contains(Id));
        Server.Interference = null;
        Assert.Empty(One.Start().Game.Get<ICloudLetterService>().Letters);
        Game.Play(1);
        Assert.Contains(Id, Server.State.Accounts[0].ClaimedLetters);
    }

    [Fact]
    public void The_server_hears_of_a_claim_only_when_its_gifts_are_on_the_disk()
    {
        Server.Letters.Add(Letter("gift"));
        var hand = OpenMail();
        var expected = Gems + 30;
        string? saved = null;
        Server.Interference = request =>
        {
            if (Is(request, "PUT", "/claimed"))
                saved = File.ReadAllText(Path.Combine(One.Folder, "save.json"));
            return null;
        };

        Tap(hand, "Letter 1");
        Tap(hand, "Claim");

        var save = JObject.Parse(saved!);
        Assert.Equal("gift", (string?)save["PaidLetters"]);
        Assert.Contains($":{expected}", (string?)save["Currency"]);
    }

    private static JObject Letter(string id, int hour = 9, string gifts = """[{"Type":0,"Count":30}]""") => JObject.Parse(
        $$"""{"id":"{{id}}","title":"<size=900>Hello</size>","created_at":"2026-03-01T{{hour:00}}:00:00Z","attachment":{"CollectablesArray":{{gifts}} } }""");

    private PlayerHand OpenMail()
    {
        One.Start().Game.PlayUntil("enters ZorvelGameLoopState");
        Game.Get<IZorvelRuntimeService>().Player.ForceKill();
        Game.GoHome();
        Game.Play(3);
        var hand = new PlayerHand(Game.World);
        Tap(hand, "settings");
        Tap(hand, "Mail");
        return hand;
    }

    private void Tap(PlayerHand hand, string name)
    {
        hand.Tap(name);
        Game.Play(0.5f);
    }
}
