/*
 * Starts the game on ledgers that are damaged, locked, impossible to write or still pending, and
 * checks what the store grants and sells. The tamper callback of Customer prepares the files
 * before the program starts, so each fault is met during start-up. Where a later run matters, a
 * second customer starts from the files of the first.
 */
using Zorvel.Data;
using Zorvel.Desktop.Store;
using Zorvel.Services.Currencies;
using Zorvel.Shop.Store;

namespace Zorvel.Content.Tests.Shop;

/// <summary>Our own store on a bad day.</summary>
public sealed class LedgerTests
{
    private const string PaidPack = """[{ "Transaction": "a", "Product": "gems_1", "State": "Paid" }]""";

    /// <summary>
    /// The first three cannot be read as a ledger, so the player is told and the file is set aside
    /// as broken. The last is valid JSON with unusable entries, which are passed over silently.
    /// </summary>
    [Theory]
    [InlineData("""[{ "Transaction": "a", "Prod""", true)]
    [InlineData("""[{ "Transaction": "a", "Product": "gems_1", "State": "Stolen" }]""", true)]
    [InlineData("", true)]
    [InlineData("""[null, { "Product": "gems_1", "State": "Paid" }]""", false)]
    public void A_damaged_ledger_grants_nothing_is_told_and_kept_and_the_store_opens_all_the_same(string content, bool isTold)
    {
        var file = "";

        using var customer = new Customer(tamper: ledger => File.WriteAllText(file = ledger, content));

        Assert.Equal((0, isTold), (customer.Spent, customer.Game.Events.Exists(static text => text.StartsWith("InfoCard shows"))));
        Assert.Equal(isTold, Directory.GetFiles(Path.GetDirectoryName(file)!, $"{Ledger.FileName}.*.broken").Length == 1);
        Assert.Equal(PurchaseStatus.Successful, customer.Buy("gems_1"));
    }

    [Fact]
    public void A_payment_survives_the_damage_of_one_ledger()
    {
        using var customer = new Customer(tamper: ledger =>
        {
            // Cutting nine characters removes the state "Paid" and the closing brackets, so only
            // the spare copy can still prove the payment.
            File.WriteAllText(ledger, PaidPack[..^9]);
            File.WriteAllText(Path.ChangeExtension(ledger, ".spare.json"), PaidPack);
        });

        Assert.Equal(Ledger.State.Closed, customer.Store.Ledger.Entries.Single().State);
        Assert.True(customer.Spent > 0);
    }

    [Fact]
    public void A_store_that_cannot_start_sells_nothing_blocks_nothing_and_keeps_what_it_owes()
    {
        FileStream held = null!;
        using var customer = new Customer(tamper: ledger =>
        {
            File.WriteAllText(ledger, PaidPack);
            // The exclusive handle stays open while the customer is constructed, so the store
            // cannot open its ledger.
            held = File.Open(ledger, FileMode.Open, FileAccess.ReadWrite, FileShare.None);
        });
        // Released before Disk reads the files. The store stays uninitialized for the rest of this
        // run all the same.
        held.Dispose();

        Assert.Equal((PurchaseStatus.NotInitialized, false), (customer.Buy("gems_2"), customer.IsBlocked));
        Assert.Equal(("N/A", 0), (customer.Game.Get<StoreService>().GetPriceString("gems_2"), customer.Spent));

        // The entry is still marked as paid on disk, so the next run delivers the gems the first
        // one owed.
        using var nextRun = new Customer(customer.Disk);
        Assert.True(Gems(nextRun) > Gems(customer));

        // It comes without a word.
        Assert.Equal(0, nextRun.TakeRewards(5));
    }

    [Fact]
    public void What_cannot_be_written_down_is_not_sold()
    {
        // A directory occupies the name of the new ledger file, so writing that file fails.
        using var customer = new Customer(tamper: ledger => Directory.CreateDirectory($"{ledger}.new"));
        var gems = Gems(customer);

        // The tuple is evaluated from left to right, so the gems are counted after the attempt to
        // buy.
        Assert.Equal((PurchaseStatus.Failed, gems, false), (customer.Buy("gems_1"), Gems(customer), customer.IsBlocked));
    }

    [Fact]
    public void Pending_money_comes_in_by_itself_also_that_of_an_earlier_run()
    {
        using var earlier = new Customer();
        earlier.Buy("gems_1", StoreAnswer.Pending);
        using var customer = new Customer(earlier.Disk);
        customer.Buy("gems_2", StoreAnswer.Pending);
        Assert.Empty(customer.Game.Get<StoreService>().RestorePurchases);

        // Nothing here confirms the payments. Playing on and coming home again must be enough to
        // close both entries, the one from the earlier run included.
        customer.Game.Play(61);
        customer.ComeHomeAgain();

        Assert.Equal([Ledger.State.Closed, Ledger.State.Closed], customer.Store.Ledger.Entries.Select(entry => entry.State));
    }

    private static long Gems(Customer customer) => customer.Game.Get<HardCurrencyService>().Amount;
}
