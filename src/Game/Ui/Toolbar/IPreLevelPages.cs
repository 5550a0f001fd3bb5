using Zorvel.Data;

namespace Zorvel.Ui.Toolbar;

/// <summary>The pages of the home screen to which buttons elsewhere can lead.</summary>
public interface IPreLevelPages
{
    /// <summary>Goes to the weapons' levels and opens one kind.</summary>
    Task OpenWeaponLeveling(WeaponType weaponType);

    /// <summary>Goes to the shop and scrolls to the tickets.</summary>
    Task OpenTickets();

    /// <summary>Goes to the shop and scrolls to the fuel.</summary>
    Task OpenFuel();

    /// <summary>Goes to the shop, which stands at the keys already.</summary>
    Task OpenKeys();

    /// <returns>When he can be seen there.</returns>
    Task OpenBoss();
}
