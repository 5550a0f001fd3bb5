using System.Numerics;
using Zorvel.Data;
using Zorvel.Shop.Window;

namespace Zorvel.Offers;

/// <summary>The card of an offer. It buys nothing itself: its owner says what the button does.</summary>
public abstract class BaseOfferView : UiComponent, IShopCard
{
    private const float LeaveSeconds = 0.2f;

    [Inject] private readonly OfferChanges _changes = null!;

    private Action<ShopData>? _buy;
    private ShopData? _shown;
    private Action? _watch;
    private bool _isSelling;

    public required OfferControls Controls { get; init; }

    /// <summary>What is on sale now; none while the offer does not run.</summary>
    public abstract ShopData? Data { get; }

    /// <summary>What kind of experience the purchase brings.</summary>
    public virtual PlaceType PlaceType => PlaceType.Offer;

    public Vector2 ButtonPosition => Controls.BuyButton.Node.Position;

    /// <summary>Shows what is on sale, or hides the card. One that is being bought stays until the player has seen it go.</summary>
    /// <param name="buy">Is given what the card shows.</param>
    public void Refresh(Action<ShopData>? buy)
    {
        if (_isSelling)
            return;
        OpenIfDue();
        _buy = buy;
        _shown = Data;
        Node.SetActive(_shown != null);
        if (_shown != null)
            Fill(_shown);
    }

    /// <summary>The row of the layout only gives the card its place; what it sells is the offer's affair.</summary>
    void IShopCard.Refresh(ShopWindow shop, ShopData? product)
    {
        Refresh(shown => Sell(shown, shop).Forget());
        Watch(() => shop.IsOpen, shop.Refresh);
    }

    /// <summary>Tells its owner when the offer has begun, ended or changed since the card was refreshed. Only the first call counts.</summary>
    /// <param name="isOpen">Whether the owner's page is; nothing is looked at while it is not.</param>
    /// <param name="changed">Should refresh the card.</param>
    public void Watch(Func<bool> isOpen, Action changed)
    {
        if (_watch != null)
            return;
        _watch = () =>
        {
            if (!isOpen() || _isSelling)
                return;
            OpenIfDue();
            if (Data?.ProductId != _shown?.ProductId)
                changed();
        };
        _changes.OnChanged += _watch;
    }

    /// <summary>Called whenever the player looks at the card, for offers that begin only then.</summary>
    protected virtual void OpenIfDue()
    {
    }

    protected abstract void Fill(ShopData product);

    protected override void OnCreate() => Controls.BuyButton.OnClicked += () => _buy?.Invoke(_shown!);

    protected override void OnDestroy() => _changes.OnChanged -= _watch;

    private async Task Sell(ShopData product, ShopWindow shop)
    {
        if (_isSelling)
            return;
        _isSelling = true;
        try
        {
            if (await shop.OnPurchase(product, ButtonPosition, PlaceType) && shop.IsOpen)
                await Leave();
        }
        finally
        {
            _isSelling = false;
            if (!IsGone)
                shop.Refresh();
        }
    }

    /// <summary>Stamped, it shrinks, and the cards below it move up.</summary>
    private async Task Leave()
    {
        await Controls.Stamp();
        var size = Rect.Size;
        var shrinking = Node.TweenScale(0, LeaveSeconds).InRealTime();
        await Rect.TweenSize(size with { Y = 0 }, LeaveSeconds).InRealTime();
        await shrinking;
        (Rect.Size, Node.LocalScale) = (size, Vector2.One);
    }
}
