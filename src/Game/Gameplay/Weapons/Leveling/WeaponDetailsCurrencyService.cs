/*
 * Changes the detail counts kept in the weapon progress, with Add and Spend both going through
 * SetDetailsCount, which stores the count before it raises OnAmountUpdated.
 */
using Zorvel.Data;
using Zorvel.Progress;

namespace Zorvel.Gameplay.Weapons;

/// <summary>The details of each weapon kind, which raising its level takes.</summary>
public sealed class WeaponDetailsCurrencyService(IWeaponProgress weaponProgress)
{
    /// <summary>
    /// Does not say which kind changed, so listeners have to read the counts again.
    /// </summary>
    public event Action? OnAmountUpdated;

    public int GetDetailsCount(WeaponType type) => weaponProgress.GetDetailsCount(type);

    public void SetDetailsCount(WeaponType type, int count)
    {
        weaponProgress.SetDetailsCount(type, count, true);
        ForceUpdate();
    }

    public void Add(WeaponType type, int amount) => SetDetailsCount(type, GetDetailsCount(type) + amount);

    /// <summary>Without enough details nothing happens.</summary>
    public void Spend(WeaponType type, int amount)
    {
        // Of 5 details, spending 5 leaves 0, while spending 6 changes nothing and raises no event.
        if (HasEnoughCurrency(type, amount))
            SetDetailsCount(type, GetDetailsCount(type) - amount);
    }

    public bool HasEnoughCurrency(WeaponType type, int amount) => GetDetailsCount(type) >= amount;

    public void ForceUpdate() => OnAmountUpdated?.Invoke();
}
