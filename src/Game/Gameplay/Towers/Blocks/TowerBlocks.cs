using System.Numerics;
using Zorvel.Data;
using Zorvel.Gameplay.Combat;
using Zorvel.Gameplay.Weapons;

namespace Zorvel.Gameplay.Towers;

/// <summary>The blocks of the player's tower from bottom to top, and the weapons on them.</summary>
public sealed class TowerBlocks : Component
{
    private Tower _tower = null!;

    /// <summary>After a block died in battle and left the tower.</summary>
    public event Action? OnBlockDied;

    public List<Block> List { get; } = [];

    /// <summary>What died in this attempt, in order.</summary>
    public List<BlockData> DestroyedBlocksData { get; } = [];

    /// <summary>Where the next thing would stand.</summary>
    public Vector2 TopPoint => List.Count > 0 ? List[^1].TopPos : _tower.BlocksStartPoint.Position;

    /// <summary>Puts a block into its place in the stack, with all others and the hero where they belong.</summary>
    /// <remarks>Dead blocks keep their numbers, so a number is no place among the living.</remarks>
    public void AddBlock(Block block) => InsertBlock(List.Count(other => other.BlockData.orderInTower < block.BlockData.orderInTower), block);

    public void InsertBlock(int place, Block block)
    {
        List.Insert(place, block);
        block.OnPreDied += () => OnPreDestroyed(block);
        block.OnDied += () => OnDestroyed(block);
        _tower.BlocksFalling.SetBlocks(immediately: true);
        SetSortingOrder();
    }

    /// <summary>Takes a block away that was sold.</summary>
    public void ForceDestroyBlock(Block block)
    {
        block.Node.Destroy();
        List.Remove(block);
        _tower.BlocksFalling.SetBlocks(immediately: true);
        _tower.Player.OnBlockMenuViewDestroyed();
    }

    public void DestroyAllBlocks()
    {
        foreach (var block in List)
            block.Node.Destroy();
        List.Clear();
        _tower.Player.OnBlockMenuViewDestroyed();
        _tower.BlocksFalling.SetBlocks(immediately: true);
    }

    public void SetSortingOrder()
    {
        for (var i = 0; i < List.Count; i++)
            List[i].RefreshSortingOrder(i);
    }

    /// <summary>Every frame of a battle.</summary>
    public void UpdateAvailableTargets(IReadOnlyList<Healthable> allEnemies)
    {
        foreach (var block in List)
            block.CurrentWeapon?.UpdateAvailableTargets(allEnemies);
    }

    public void OnGameStarted() => ForWeapons(static weapon => weapon.OnGameStarted());

    public void OnGameFinished() => ForWeapons(static weapon => weapon.OnGameFinished());

    public void StartAttackFlow() => ForUnboosted(static weapon => weapon.StartAttackFlow());

    public void EndAttackFlow() => ForUnboosted(static weapon => weapon.EndAttackFlow());

    public void ResetWeaponsRotation() => ForUnboosted(static weapon => weapon.ResetRotation());

    public void DeactivateWeapons() => ForWeapons(static weapon => weapon.DeactivateWeaponAnimation());

    protected override void OnCreate() => _tower = Node.Need<Tower>();

    /// <summary>A bought attack runs to its end, whatever the battle does meanwhile.</summary>
    private void ForUnboosted(Action<BlockWeapon> action) => ForWeapons(weapon =>
    {
        if (!weapon.IsBoosted)
            action(weapon);
    });

    private void ForWeapons(Action<BlockWeapon> action)
    {
        foreach (var block in List)
        {
            if (block.CurrentWeapon is { } weapon)
                action(weapon);
        }
    }

    private void OnPreDestroyed(Block block)
    {
        block.PlayDestroyBlockAnimation();
        Node.Need<TowerEffectsComponent>().PlayBlockDestroyEffect(block.Node.Position);
    }

    private void OnDestroyed(Block block)
    {
        List.Remove(block);
        _tower.Player.OnBlockGameViewDestroyed();
        DestroyedBlocksData.Add(block.BlockData);
        OnBlockDied?.Invoke();
    }
}
