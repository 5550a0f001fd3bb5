using Zorvel.Data;

namespace Zorvel.Config;

/// <summary>What buying a weapon costs.</summary>
public sealed class WeaponPriceData
{
    public WeaponType Weapon;
    public int Price;
}
