using System.Numerics;
using Zorvel.Data;

namespace Zorvel.Shop.Window;

/// <summary>The shop as its cards see it.</summary>
public interface IShopWindow
{
    bool IsOpen { get; }

    /// <summary>Covers the page, for windows that open over the shelves.</summary>
    RectNode Overlay { get; }

    /// <summary>Brings all cards and badges up to date. A closed page waits with that until it opens.</summary>
    void Refresh();

    /// <summary>Ends when the player has seen what he got; whether he got anything.</summary>
    /// <param name="buttonPosition">What the player gets flies off from here.</param>
    /// <param name="placeType">Decides his experience for it.</param>
    Task<bool> OnPurchase(ShopData data, Vector2 buttonPosition, PlaceType placeType);
}
