using Zorvel.Content.Tests.Shop;
using Zorvel.Offers.StarterPack;
using Zorvel.Playtest;
using Zorvel.Services.App;
using Zorvel.Services.Currencies;

namespace Zorvel.Content.Tests.Texts;

public sealed class ReadabilityTests
{
    /// <summary>By taps, through all pages and what can be opened there.</summary>
    private static readonly string[] Tour =
    [
        "Tab Shop", "Page offers", "Page portals", "Chances", "Close chances", "Page gems", "Page keys", "Page fuel", "Page tickets",
        "Tab Events", "All rewards", "Tab Inventory", "Tab Evolution", "Tab Battle", "Map", "Close",
        "settings", "Edit name", "Close", "Avatar", "Close", "Mail", "Letter 1", "Claim",
    ];

    [Theory]
    [InlineData("en")]
    [InlineData("de")]
    [InlineData("es")]
    [InlineData("ja")]
    [InlineData("ru")]
    public void No_text_leaves_its_frame_or_is_too_small_to_be_read(string language)
    {
        using var customer = new Customer(language: language);
        var game = customer.Game;
        game.Get<AdsTicketsCurrencyService>().Add(6);
        game.Get<StarterPackService>().StartTimer(120);
        game.Get<AppService>().CreateNewVersionLetter();
        game.Play(1);

        var reader = new Proofreader(game.World);
        var flaws = reader.Flaws().ToList();
        foreach (var button in Tour)
        {
            game.TapThrough(button);
            flaws.AddRange(reader.Flaws().Select(flaw => $"{button}: {flaw}"));
        }

        Assert.True(flaws.Count == 0, string.Join('\n', flaws));
    }
}
