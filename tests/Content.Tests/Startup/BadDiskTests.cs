using Newtonsoft.Json.Linq;
using Zorvel.Content.Tests.Modes;
using Zorvel.Content.Tests.Shop;
using Zorvel.Data;
using Zorvel.Desktop.Store;
using Zorvel.Framework.Startup;
using Zorvel.Shop.Store;

namespace Zorvel.Content.Tests.Startup;

/// <summary>Whichever single step on the disk fails, or is the last one, the next start finds all that the player was told is his.</summary>
public sealed class BadDiskTests
{
    private const string Pack = "gems_1";

    [Fact]
    public void A_purchase_that_is_cut_off_at_any_step_arrives_once()
    {
        using var customer = new Customer();
        var before = Gems(customer.Game.World);
        var disk = new WatchedDisk(customer.Game.World.DataFolder);

        Assert.Equal(PurchaseStatus.Successful, customer.Buy(Pack));
        customer.Game.Play(2);

        var after = Gems(customer.Game.World);
        var id = customer.Store.Ledger.Entries.Single().Transaction;
        // Where it is paid, the next start delivers what the save does not know yet.
        Assert.Equal(
            [(null, false, before), (Ledger.State.Paid, false, before), (Ledger.State.Paid, true, after), (Ledger.State.Closed, true, after)],
            disk.Finds(world => (StateOf(world, id), world.Storage.GetText("Shop").Contains(id), Gems(world))).Order());
    }

    [Fact]
    public void A_purchase_in_which_any_step_fails_is_refused_or_arrives_once()
    {
        using var customer = new Customer();
        var game = customer.Game;
        var price = game.Get<StoreService>().GetProduct(Pack)!.Price;
        var bought = 0;
        var failing = 0;
        var disk = new WatchedDisk(game.World.DataFolder, step => step == failing);
        TellBeforehand(game.World);
        while (disk.Steps >= failing)
        {
            (disk.Steps, failing) = (0, failing + 1);
            var before = Gems(game.World);
            var isBought = customer.Buy(Pack) == PurchaseStatus.Successful;
            game.Play(2);
            bought += isBought ? 1 : 0;
            Assert.Equal((isBought, price * bought), (Gems(game.World) > before, customer.Spent));
        }
        Assert.True(failing > 15, $"Only {failing} steps.");

        using var next = new Customer(customer.Disk);

        Assert.Equal((Gems(game.World), price * bought), (Gems(next.Game.World), next.Spent));
        Assert.All(next.Store.Ledger.Entries, static entry => Assert.Equal(Ledger.State.Closed, entry.State));
    }

    /// <param name="failing">The step that fails in every first try to save: two writes, two renames and a sync.</param>
    [Theory]
    [InlineData(0)]
    [InlineData(1)]
    [InlineData(2)]
    [InlineData(3)]
    [InlineData(4)]
    [InlineData(5)]
    public void A_first_start_and_a_won_level_are_whole_after_every_step(int failing)
    {
        var place = 0;
        var isSecondTry = false;
        WatchedDisk disk = null!;
        using var game = new PlayedGame(world =>
        {
            disk = new WatchedDisk(world.DataFolder, _ => Fails());
            TellBeforehand(world);
        });
        game.PlayUntil("enters ZorvelGameLoopState");
        game.WinLevel();
        game.GoHome();
        game.Play(2);

        const string Won = "level 2, 50 coins";
        Assert.Equal((Won, failing > 0), (Progress(game.World), game.Errors.Any(static text => text.StartsWith("Saving failed"))));
        var states = disk.Moments.DistinctBy(static files => WatchedDisk.Find(files, Progress)).ToDictionary(static files => WatchedDisk.Find(files, Progress));
        Assert.Equal(["", "level 1, 0 coins", "level 2, 0 coins", Won], states.Keys.Order());
        // The coins that he had not claimed come at the next start.
        using var next = new Customer(states["level 2, 0 coins"]);
        Assert.Equal(Won, Progress(next.Game.World));

        bool Fails()
        {
            place++;
            var fails = place == failing && !isSecondTry;
            if (fails || place == 5)
                (place, isSecondTry) = (0, fails);
            return fails;
        }
    }

    /// <summary>A card would hold up the battle; what was told once is not told again.</summary>
    private static void TellBeforehand(World world)
    {
        Notices.Of(world).Add(Notices.CannotSave, world.DataFolder.Path);
        Notices.Of(world).TakeNews();
    }

    private static Ledger.State? StateOf(World world, string transaction)
    {
        var ledger = new Ledger(world.DataFolder);
        Assert.True(ledger.Read());
        return ledger.Entries.SingleOrDefault(entry => entry.Transaction == transaction)?.State;
    }

    private static long Gems(World world) => (long)JObject.Parse(world.Storage.GetText("Currency"))["Hard"]!;

    private static string Progress(World world) => world.Storage.Has("Battle")
        ? $"level {JObject.Parse(world.Storage.GetText("Battle"))["LevelShowNumber"]}, {JObject.Parse(world.Storage.GetText("Currency"))["CoinsLevel"]} coins"
        : "";
}
