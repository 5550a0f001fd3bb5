using System.Numerics;
using Zorvel.Data;
using Zorvel.Shop.Window;

namespace Zorvel.Offers;

/// <summary>The card of an offer. It buys nothing itself: its owner says what the button does.</summary>
public abstract class BaseOfferView : UiComponent, IShopCard
{
    [Inject] private readonly OfferChanges _changes = null!;

    private Action? _buy;
    private ShopData? _shown;
    private Action? _watch;

    public required OfferControls Controls { get; init; }

    /// <summary>What is on sale now; none while the offer does not run.</summary>
    public abstract ShopData? Data { get; }

    /// <summary>What kind of experience the purchase brings.</summary>
    public virtual PlaceType PlaceType => PlaceType.Offer;

    public Vector2 ButtonPosition => Controls.BuyButton.Node.Position;

    /// <summary>Shows what is on sale, or hides the card.</summary>
    public void Refresh(Action? buy)
    {
        _buy = buy;
        _shown = Data;
        Node.SetActive(_shown != null);
        if (_shown != null)
            Fill(_shown);
    }

    /// <summary>The row of the layout only gives the card its place; what it sells is the offer's affair.</summary>
    void IShopCard.Refresh(IShopWindow shop, ShopData? product)
    {
        Refresh(() => shop.OnPurchase(_shown!, forReward: false, ButtonPosition, PlaceType).Forget());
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
            if (isOpen() && Data?.ProductId != _shown?.ProductId)
                changed();
        };
        _changes.OnChanged += _watch;
    }

    protected abstract void Fill(ShopData product);

    protected override void OnCreate() => Controls.BuyButton.OnClicked += () => _buy?.Invoke();

    protected override void OnDestroy() => _changes.OnChanged -= _watch;
}
