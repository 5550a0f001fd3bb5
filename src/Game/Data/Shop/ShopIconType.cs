/*
 * Lists card pictures for gems, keys, fuel and tickets; explicit values keep each number when
 * lines are reordered.
 */
namespace Zorvel.Data;

/// <summary>The pictures a product card can show.</summary>
public enum ShopIconType
{
    None = 0,
    Gems4 = 1,
    Gems5 = 2,
    Gems7 = 3,
    Gems9 = 4,
    GemsBag = 5,
    GemsBox = 6,
    GemsMany = 7,
    Key1 = 8,
    Key2 = 9,
    KeyMany = 10,
    Fuel1 = 11,
    Fuel2 = 12,
    Fuel3 = 13,
    Fuel4 = 14,
    Tickets1 = 15,
    Tickets2 = 16,
    Tickets3 = 17,
}
