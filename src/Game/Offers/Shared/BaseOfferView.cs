using System.Numerics;
using Zorvel.Data;

namespace Zorvel.Offers;

/// <summary>The card of an offer. It buys nothing itself: its owner says what the button does.</summary>
public abstract class BaseOfferView : UiComponent
{
    private Action? _buy;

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
        var product = Data;
        Node.SetActive(product != null);
        if (product != null)
            Fill(product);
    }

    protected abstract void Fill(ShopData product);

    protected override void OnCreate() => Controls.BuyButton.OnClicked += () => _buy?.Invoke();
}
