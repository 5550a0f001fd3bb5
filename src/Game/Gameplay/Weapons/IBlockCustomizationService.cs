using Zorvel.Gameplay.Towers;

namespace Zorvel.Gameplay.Weapons;

/// <summary>Puts the buttons over blocks by which the player arms and improves them.</summary>
public interface IBlockCustomizationService
{
    void OpenCustomizationPanelFor(Block block, bool weaponChosen, bool playAnimation);
}
