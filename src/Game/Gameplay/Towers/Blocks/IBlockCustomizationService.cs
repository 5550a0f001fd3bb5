namespace Zorvel.Gameplay.Towers;

/// <summary>Puts the buttons over blocks by which the player arms and improves them.</summary>
public interface IBlockCustomizationService
{
    void OpenCustomizationPanelFor(Block block, bool weaponChosen, bool playAnimation);

    /// <summary>Lets the buttons of a block follow a change that was not made by them.</summary>
    void RefreshPanelOf(Block block);
}
