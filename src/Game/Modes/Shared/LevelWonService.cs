using System.Numerics;
using Zorvel.Data;
using Zorvel.Gameplay.Level;
using Zorvel.Gameplay.Rewards;
using Zorvel.Gameplay.Towers;
using Zorvel.Meta.Backpack;
using Zorvel.Services.Analytics;
using Zorvel.Services.Currencies;
using Zorvel.Ui.Panels;
using Zorvel.Ui.Rewards;
using Zorvel.Ui.Tutorials;

namespace Zorvel.Modes;

/// <summary>Gives rewards and lets the player see them, and turns the tower of a won level into coins.</summary>
public sealed class LevelWonService(
    World world,
    GlobalRewardsService rewardsService,
    IRewardsScreen rewardsScreen,
    IConversionScreen conversionScreen,
    BackpackService backpack,
    GeneralCoinsService coins,
    InLevelCoinsService inLevelCoins,
    IZorvelRuntimeService runtime,
    ModePanels panels,
    NarrativeTutorialPanelService narrator)
{
    private const float COIN_EXPLOSIONS_DELAY = 0.1f;
    private const float PortalTime = 0.7f;
    private const float LandingTime = 1;

    /// <param name="delay">How long the won battle is still seen before the chest.</param>
    public Task EndLevelChestFlow(RewardData? rewardData, float delay = 0) => RewardFlowWithChest(rewardData, ChestType.Rare, delay);

    public Task StageChestFlow(RewardData? rewardData) => RewardFlowWithChest(rewardData, ChestType.Common);

    public Task BossChestFlow(RewardData? rewardData, float delay = 0) => RewardFlowWithChest(rewardData, ChestType.Epic, delay, PlaceType.Boss);

    /// <summary>The hero leaves, the tower bursts into coins, and all coins of the level are counted.</summary>
    /// <param name="generalCoins">The wallet as it was when the level was won.</param>
    /// <param name="energyCost">What was spent on energy until then.</param>
    public async Task ConversionFlow(long generalCoins, long energyCost, bool showNarrativeTutor)
    {
        var total = generalCoins + inLevelCoins.CoinsInCurrentAttempt + GetTowerCost() + energyCost;
        if (showNarrativeTutor)
            await narrator.ShowPanel(TutorialState.LvlWon, pauseGame: true);

        runtime.Level.Tower.PortalHandle.OpenPortalAndJump();
        await world.Waits.Seconds(PortalTime);
        await PlayTowerDestroyEffect(generalCoins);
        await world.Waits.Seconds(LandingTime);

        panels.GamePanel.TopUIVisible(false);
        await conversionScreen.Show(backpack.GetCapacity(next: false), total);
        panels.GamePanel.TopUIVisible(true);
    }

    /// <summary>What the blocks of the tower and their weapons have cost.</summary>
    private int GetTowerCost() => runtime.Level.Tower.Blocks.List.Sum(block => block.BlockData.cost);

    /// <summary>The rewards are the player's before he sees them: closing the game loses nothing.</summary>
    private async Task RewardFlowWithChest(RewardData? rewardData, ChestType chestType, float delay = 0, PlaceType expPlace = PlaceType.Level)
    {
        if (rewardData != null)
            rewardsService.ApplyReward(rewardData, GeneralPlaces.ChestReward, expPlace);
        await world.Waits.Seconds(delay);
        if (rewardData != null)
            await rewardsScreen.Show(rewardData, chestType);
    }

    private async Task PlayTowerDestroyEffect(long generalCoins)
    {
        var tower = runtime.Level.Tower;
        var effects = tower.Node.Need<TowerEffectsComponent>();
        var top = tower.PlayerParentTransform.Position;
        panels.CoinsFlightPanel.Show();
        // The hero stays in his portal while the blocks below him go.
        tower.BlocksFalling.ChangePlayerForFalling(isPlayerInclude: false);
        Burst(top, generalCoins);
        effects.PlayBlockDestroyEffect(tower.PlayerTentView.TentPosition);
        tower.PlayerTentView.Disable();
        await world.Waits.Seconds(COIN_EXPLOSIONS_DELAY);

        foreach (var block in tower.Blocks.List.AsEnumerable().Reverse().ToList())
        {
            Burst(block.Node.Position, block.BlockData.cost);
            block.ForceKill();
            await world.Waits.Seconds(COIN_EXPLOSIONS_DELAY);
        }

        effects.PlayBlockDestroyEffect(tower.Node.Position);
        tower.View.Disable();
        coins.SpawnCoinOnWonLevel(tower.Node.Position);
    }

    /// <summary>The coins scatter around a place of their own, since the block is gone before they fly on.</summary>
    private void Burst(Vector2 from, long amount)
    {
        var place = world.Scenes.Spawn("Burst", runtime.Level.CurrentLvl.Node);
        place.Position = from;
        panels.CoinsFlightPanel.HolderTransform = place;
        coins.SpawnCoinOnWonLevel(from, () => inLevelCoins.AddCoinsInCurrentAttempt(amount, isConversion: true));
    }
}
