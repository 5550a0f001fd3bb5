using Zorvel.Config;
using Zorvel.Gameplay.Level;
using Zorvel.Gameplay.Weapons;
using Zorvel.Services.Balance;

namespace Zorvel.Gameplay.Towers;

/// <summary>Adds blocks to the tower, knows their price, and tells of every change of them.</summary>
public sealed class TowerBlocksService(
    IBlocksFactory blocksFactory, IBlocksInteractionSystem blocksInteractionSystem, IZorvelRuntimeService runtimeService,
    IWeaponLevelKitService weaponLevelKit, UpgradeBlocksService upgradeBlocksService,
    IBlockCustomizationService customizationService, IConfigService config) : IDisposable
{
    /// <summary>The most blocks that a player can buy.</summary>
    public const int PossibleBlocksCount = 6;

    private PlayerOnTower? _followed;

    /// <summary>When a bought block is ready.</summary>
    public event Action? OnBlockAdded;

    public event Action? OnBlocksUpdated;

    public bool IsMaxBlocksCount => blocksInteractionSystem.BlocksCount >= PossibleBlocksCount;

    /// <summary>Lets the blocks follow the strength of the present hero.</summary>
    public void Initialize()
    {
        Dispose();
        _followed = runtimeService.Level.Player;
        _followed.HealthComponent.CurrentFullHealth.OnValueChanged += OnPlayerHpChanged;
    }

    public void Dispose()
    {
        if (_followed != null)
            _followed.HealthComponent.CurrentFullHealth.OnValueChanged -= OnPlayerHpChanged;
    }

    /// <summary>Of the next block.</summary>
    public int GetPrice() => config.PriceBlocksConfig.GetPrice(blocksInteractionSystem.BlocksCount);

    /// <summary>What the last block sells for, without what was spent on it.</summary>
    public int GetSale() => config.PriceBlocksConfig.GetPrice(blocksInteractionSystem.BlocksCount - 1);

    /// <param name="isDebug">Shows the weapon roulette in any case.</param>
    public void AddBlockClicked(int blockLevel, BlockAttachPos attachPos, bool isDebug) =>
        AddBlock(blockLevel, attachPos, isDebug).Forget();

    public void SellBlock(Block block)
    {
        blocksInteractionSystem.SellBlock(block);
        OnBlocksUpdated?.Invoke();
    }

    /// <summary>Tells of a change that was not made here: a block died, or the tower was cleared.</summary>
    public void UpdateBlocksStateManually() => OnBlocksUpdated?.Invoke();

    private async Task AddBlock(int blockLevel, BlockAttachPos attachPos, bool isDebug)
    {
        var tower = runtimeService.Level.Tower;
        var block = blocksFactory.SpawnNewBlock(tower.Blocks.Node, blockLevel);
        blocksInteractionSystem.BlocksProgressHandler.AddBlock(block.BlockData, attachPos);
        tower.Blocks.AddBlock(block);
        block.PlayAddBlockAnimation();
        tower.Player.OnBlockAdded();
        await (isDebug
            ? weaponLevelKit.WaitForWeaponRoulette()
            : weaponLevelKit.TryWaitForWeaponRoulette(blocksInteractionSystem.BlocksCount == 1));
        customizationService.OpenCustomizationPanelFor(block, weaponChosen: block.CurrentWeapon != null, playAnimation: true);
        OnBlockAdded?.Invoke();
        OnBlocksUpdated?.Invoke();
    }

    private void OnPlayerHpChanged(float hp)
    {
        foreach (var block in runtimeService.Level.Tower.Blocks.List)
            block.InitHealth(upgradeBlocksService.GetTotalHp(block.BlockData.blockLvl));
    }
}

/// <summary>Price and health of a block level as the running game has them.</summary>
public sealed class UpgradeBlocksService(IConfigService config, IAdaptiveBalanceService adaptiveBalance)
{
    public int GetPrice(int level) => config.UpgradeBlocksConfig.GetPrice(level);

    public float GetTotalHp(int level) => adaptiveBalance.GetBlockHp(level);
}
