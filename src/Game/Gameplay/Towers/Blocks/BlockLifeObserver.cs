namespace Zorvel.Gameplay.Towers;

/// <summary>Reports every block that the tower loses in a battle.</summary>
public sealed class BlockLifeObserver(TowerBlocks towerBlocks, TowerBlocksService towerBlocksService)
{
    public void Initialize() => towerBlocks.OnBlockDied += towerBlocksService.RemoveBlock;
}
