using Zorvel.Data;

namespace Zorvel.Ui.Toolbar;

/// <summary>The page of the weapons' levels, as those see it who lead the player there.</summary>
public interface IWeaponLevelingPage
{
    void OpenPopup(WeaponType weaponType);
}
