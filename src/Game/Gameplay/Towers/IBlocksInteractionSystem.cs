namespace Zorvel.Gameplay.Towers;

/// <summary>Buys, upgrades, moves and sells the blocks of the player's tower.</summary>
public interface IBlocksInteractionSystem
{
    int BlocksCount { get; }
}
