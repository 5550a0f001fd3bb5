/*
 * Walks through the screens of the game in several languages and lets a Proofreader look for texts
 * that do not fit or are too small. The test first brings about states that show additional texts:
 * tickets, a running offer, a letter, spent fuel and weapons of various stages. Then it reads the
 * first screen, the screen after the roulette, and the screen after each tap of the tour. Flaws
 * are gathered in one list and asserted at the end, so one run reports them all.
 */
using Zorvel.Content.Tests.Modes;
using Zorvel.Content.Tests.Shop;
using Zorvel.Data;
using Zorvel.Gameplay.Towers;
using Zorvel.Gameplay.Weapons;
using Zorvel.Offers.StarterPack;
using Zorvel.Playtest;
using Zorvel.Services;
using Zorvel.Services.Currencies;
using Zorvel.Ui.PreLevel;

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
        game.Get<FuelCurrencyService>().Spend(5);
        // Stages count from zero, so MaxStagesCount - 1 is the last one; the three weapons show a
        // middle stage, a last stage and a last stage one level up.
        foreach (var (level, stage) in new[] { (0, 2), (0, BlocksProgressHandler.MaxStagesCount - 1), (1, BlocksProgressHandler.MaxStagesCount - 1) })
            Arm(game, level, stage);
        game.Play(1);

        var reader = new Proofreader(game.World);
        var flaws = reader.Flaws().ToList();
        game.PlayUntil("WeaponRoulettePanel hidden");
        game.Play(1);
        flaws.AddRange(reader.Flaws());
        foreach (var button in Tour)
        {
            game.TapThrough(button);
            // The button is put before the flaw to tell on which screen it was seen.
            flaws.AddRange(reader.Flaws().Select(flaw => $"{button}: {flaw}"));
        }

        Assert.True(flaws.Count == 0, string.Join('\n', flaws));
    }

    /// <summary>Puts a weapon of this state on a new block; the last one here waits for its own level.</summary>
    private static void Arm(PlayedGame game, int level, int stage)
    {
        game.Get<TowerBlocksService>().AddBlockClicked(0, BlockAttachPos.top, isDebug: false);
        // The block was added at the top, which is the end of the list.
        var block = game.Level.Tower.Blocks.List[^1];
        game.Get<WeaponService>().CreateNewWeapon(block, WeaponType.MachineGun);
        (block.BlockData.weaponData!.level, block.BlockData.weaponData.stage) = (level, stage);
        // The level and stage were written straight into the data, so the panel must be told to
        // show them.
        BlockCustomizationPanel.Of(block)?.Refresh();
    }
}
