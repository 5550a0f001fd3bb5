/*
 * Sells catalogue products without a payment, keeps paid and pending purchases in the ledger and
 * reports to one listener. Initialize must come first: it sets the listener and, a frame later,
 * reads the ledger, stocks the products and takes up unfinished purchases. A wish to buy goes from
 * InitiatePurchase to Sell, which acts on Answer, and if it is paid on to Pay, which enters it
 * before the listener is called. Complete then closes the entry, since whatever is still Paid is
 * delivered again at the next start.
 */
using System.Globalization;
using Zorvel.Config;
using Zorvel.Content.Cards;
using Zorvel.Framework.Startup;
using Zorvel.Framework.Vexo;
using Zorvel.Shop.Store;

namespace Zorvel.Desktop.Store;

/// <summary>Stands in for a platform's store. It asks the catalogue's prices, and no real money moves.</summary>
public sealed class LocalStore(World world) : IPlatformStore
{
    /// <summary>After so many seconds the money of a pending purchase comes in by itself.</summary>
    private const float PendingSeconds = 60;

    private readonly Dictionary<string, StoreProduct> _products = [];
    private IStoreListener _listener = null!;

    public Ledger Ledger { get; } = new(world.DataFolder);

    /// <summary>
    /// Starts as Ask, the zero value of the enum.
    /// </summary>
    public StoreAnswer Answer { get; set; }

    public bool IsAskingPlayer { get; private set; }

    private ShopProductsConfig Catalogue => world.Container.Resolve<IConfigService>().ShopProductsConfig;

    public void Initialize(IStoreListener listener, IReadOnlyList<ProductData> products)
    {
        _listener = listener;
        Open(products).Forget();
    }

    public StoreProduct? Find(string productId) => _products.GetValueOrDefault(productId);

    public void InitiatePurchase(string productId)
    {
        if (Answer == StoreAnswer.Break)
            throw new InvalidOperationException("The store is out of order.");
        // Find gives null for a product that is not stocked, but this lookup throws.
        Sell(_products[productId]).Forget();
    }

    public void Complete(string transactionId)
    {
        // An unknown transaction is ignored. The write is not awaited, so the entry may still be
        // Paid when this returns.
        if (Ledger.Entries.FirstOrDefault(entry => entry.Transaction == transactionId) is { } paid)
            Enter(paid with { State = Ledger.State.Closed }).Forget();
    }

    public void Reopen(string transactionId)
    {
        // Paying a closed entry again delivers it under its old transaction id.
        if (Entries(Ledger.State.Closed).Find(entry => entry.Transaction == transactionId) is { } closed)
            Pay(closed).Forget();
    }

    /// <summary>The money of all pending purchases comes in.</summary>
    public void PayPending()
    {
        foreach (var entry in Entries(Ledger.State.Pending))
            Pay(entry).Forget();
    }

    private async Task Open(IReadOnlyList<ProductData> products)
    {
        await world.Waits.NextFrame();
        try
        {
            if (!Ledger.Read())
            {
                world.Log.Error("The store's ledger was damaged and begins anew");
                Notices.Of(world).Add(Notices.PurchasesLost, world.DataFolder.Path);
            }
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            // Without a readable ledger nothing is stocked or delivered. A damaged one, above,
            // does not stop the store from opening.
            _listener.OnInitializeFailed(error.Message);
            return;
        }
        // Must come before OnInitialized, so that the listener finds the products when it is told.
        Stock(products);
        _listener.OnInitialized();
        // These were paid but not closed in an earlier run. The listener may have seen the same
        // transaction id before.
        Entries(Ledger.State.Paid).ForEach(Deliver);
        // The ledger keeps no times, so the full wait begins anew at each start.
        Entries(Ledger.State.Pending).ForEach(entry => PayLater(entry).Forget());
    }

    private void Stock(IReadOnlyList<ProductData> products)
    {
        foreach (var product in products)
        {
            // A product without a price in the catalogue is left out. A price of 4.5 becomes
            // "$4.50", with a point in every culture.
            if ((decimal?)Catalogue.GetData(product.Id)?.Price is { } price)
                _products[product.Id] = new(product, string.Create(CultureInfo.InvariantCulture, $"${price:0.00}"), price);
        }
    }

    private async Task Sell(StoreProduct product)
    {
        await world.Waits.NextFrame();
        // Until Enter is called the entry is only in memory, so a cancelled or declined purchase
        // leaves nothing in the ledger.
        var entry = new Ledger.Entry(Guid.NewGuid().ToString("N"), product.Definition.Id, Ledger.State.Pending);
        // Answer is read after the frame's wait, so a change made meanwhile still counts. Silence
        // matches no case, and the listener hears nothing.
        switch (Answer == StoreAnswer.Ask ? await AskPlayer(product) : Answer)
        {
            case StoreAnswer.Yes: await Pay(entry); break;
            case StoreAnswer.No: Fail(entry, PurchaseFailureReason.UserCancelled); break;
            case StoreAnswer.Decline: Fail(entry, PurchaseFailureReason.PaymentDeclined); break;
            case StoreAnswer.Pending:
                // Has to be entered before PayLater, which looks for it in the ledger. The
                // listener hears of a failure now and gets the purchase once the money comes in.
                await Enter(entry);
                PayLater(entry).Forget();
                Fail(entry, PurchaseFailureReason.Unknown);
                break;
        }
    }

    private async Task<StoreAnswer> AskPlayer(StoreProduct product)
    {
        IsAskingPlayer = true;
        try
        {
            var data = Catalogue.GetData(product.Definition.Id)!;
            var count = world.Container.Resolve<FirstPurchaseService>().NextCount(data);
            return await StoreCard.Ask(world, data.Type, count, product.PriceText) ? StoreAnswer.Yes : StoreAnswer.No;
        }
        finally
        {
            IsAskingPlayer = false;
        }
    }

    private async Task PayLater(Ledger.Entry pending)
    {
        await world.Waits.RealSeconds(PendingSeconds);
        // Records compare by value, State included. An entry that PayPending has meanwhile turned
        // to Paid is no longer found, so it is not paid twice.
        if (Ledger.Entries.Contains(pending))
            await Pay(pending);
    }

    private async Task Pay(Ledger.Entry entry)
    {
        // Entered before it is delivered: if the program ends between the two, the next start
        // delivers it. If the write fails, the ledger's entries stay as they were and the listener
        // is told of a failure instead.
        var isPaid = await Enter(entry with { State = Ledger.State.Paid });
        await world.Waits.NextFrame();
        if (isPaid)
            Deliver(entry);
        else
            Fail(entry, PurchaseFailureReason.PurchasingUnavailable);
    }

    private void Deliver(Ledger.Entry entry) => _listener.ProcessPurchase(new(entry.Transaction, entry.Product));

    private void Fail(Ledger.Entry entry, PurchaseFailureReason reason)
    {
        world.Events.Add("Store", "failed", $"{entry.Product} {reason}");
        _listener.OnPurchaseFailed(entry.Product, reason);
    }

    /// <summary>Beside the game, which goes on while another program holds the file.</summary>
    private async Task<bool> Enter(Ledger.Entry entry)
    {
        // File errors become false; others reach the caller.
        try
        {
            await world.Workers.Run(() => Ledger.Enter(entry));
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            world.Log.Error("The store cannot write its ledger", error);
            return false;
        }
        world.Events.Add("Store", entry.State.ToString().ToLowerInvariant(), entry.Product);
        return true;
    }

    private List<Ledger.Entry> Entries(Ledger.State state) => [.. Ledger.Entries.Where(entry => entry.State == state)];
}

/// <summary>How the local store answers a wish to buy. All but the first are for those who try the game out.</summary>
public enum StoreAnswer
{
    /// <summary>The player decides in a dialog.</summary>
    Ask,
    /// <summary>
    /// Paid without a dialog.
    /// </summary>
    Yes,
    /// <summary>
    /// Reported as cancelled by the user.
    /// </summary>
    No,

    /// <summary>The payment is refused.</summary>
    Decline,

    /// <summary>The payment comes some other time.</summary>
    Pending,

    /// <summary>No answer ever comes.</summary>
    Silence,

    /// <summary>The store throws.</summary>
    Break,
}
