/*
 * Moves a running battle to a later point and hands out what comes with it. Initialize must finish
 * first, since it loads the curtain and the rewards panel that the other methods use. ToStage
 * clears the road, halts the fight, changes the stage behind the curtain and restarts the fight
 * after a short wait; ToBoss only clears the road, calls the boss and waits. Coins are given apart
 * from the other rewards, by GiveCoins, while Reward adds the energy and shows the panel.
 */
using Zorvel.Framework.Panels;
using Zorvel.Framework.Ui;
using Zorvel.Gameplay.Enemies;
using Zorvel.Gameplay.Level;
using Zorvel.Services.Audio;
using Zorvel.Services.Currencies;
using Zorvel.Services.Energy;
using Zorvel.Ui.Panels;
using Zorvel.Ui.Rewards;

namespace Zorvel.Meta.Checkpoint;

/// <summary>Carries a running battle to its checkpoint.</summary>
public sealed class CheckpointJump(
    World world, Container container, IPanelService panelService, IAudioService audioService, IZorvelRuntimeService runtimeService,
    ModePanels panels, EnemiesController enemies, LevelProgressService levelProgressService, InLevelCoinsService inLevelCoinsService,
    ResourceSpawnService resourceSpawnService, CoinFlightHandler flightHandler)
{
    private const float SecondsOnTheWay = 0.7f;

    private static readonly IconPumpData Pump = new(0.07f, 0.07f, 1.2f);

    private CheckpointCurtainUI _curtain = null!;
    private MiniRewardsPanel _miniRewards = null!;

    public async Task Initialize()
    {
        _curtain = await panelService.GetPanel<CheckpointCurtainUI>(PanelName.CheckpointCurtain, container);
        // Both panels are hidden as soon as they are loaded, so that they stay out of sight until
        // a jump needs them.
        _curtain.HideImmediately();
        _miniRewards = await panelService.GetPanel<MiniRewardsPanel>(PanelName.MiniRewardsPanel, container);
        _miniRewards.HideImmediately();
    }

    /// <summary>As soon as the jump is paid for: he may fall or leave on the way.</summary>
    public void GiveCoins(CheckpointTerms terms) => inLevelCoinsService.AddCoinsInCurrentAttempt(terms.Gold, isConversion: false);

    /// <param name="attempt">If it ends behind the curtain, the curtain still lifts, but the battle does not go on.</param>
    public async Task ToStage(int stageIndex, CancellationToken attempt)
    {
        enemies.ClearRoad();
        HoldBattle();
        audioService.OverlapSound(UISoundType.CheckpointSpeedUp, startCutoffDuration: 0, delay: 1, fadeOutDuration: 0.1f, overlapLowpassValue: 390);
        // The title gets the curtain's sorting order before ChangeStage, so that the style is
        // already set when the new stage begins.
        panels.GamePanel.NewStageTitle.SetNextStyleForCurtain(_curtain.SortingOrder);
        _curtain.Show();
        levelProgressService.ChangeStage(stageIndex);
        try
        {
            // If the attempt is cancelled here, the exception runs through the finally block and
            // leaves the method, so ResumeBattle is skipped.
            await world.Waits.RealSeconds(SecondsOnTheWay, attempt);
        }
        finally
        {
            // Undoes the pause from HoldBattle on both ways out; otherwise a cancelled jump would
            // leave the progress paused.
            levelProgressService.ResumeProgress();
            // The curtain may have been destroyed during the wait, for instance along with its
            // scene.
            if (Exists(_curtain))
                _curtain.Hide();
        }
        ResumeBattle();
    }

    public Task ToBoss(Action callBoss, CancellationToken attempt)
    {
        enemies.ClearRoad();
        callBoss();
        // Nothing was paused on this way, so nothing has to be resumed after the wait; a cancelled
        // attempt reaches the caller through the returned task.
        return world.Waits.RealSeconds(SecondsOnTheWay, attempt);
    }

    public void Reward(CheckpointTerms terms)
    {
        _miniRewards.SetData(terms.Rewards);
        // Not awaited: the sound, the energy and the icon pumps start while the panel is still
        // playing its animation.
        _miniRewards.ShowAnimAsync().Forget();
        audioService.PlaySound(UISoundType.SmallReward);
        resourceSpawnService.AddResource(terms.Energy);
        flightHandler.Pump(CoinBarType.energy, Pump);
        flightHandler.Pump(CoinBarType.inLevel, Pump);
    }

    /// <summary>
    /// Stops the spawning, the stage progress and the blocks' attacks; ToStage resumes the first
    /// and last through ResumeBattle, but the progress in its finally block.
    /// </summary>
    private void HoldBattle()
    {
        enemies.PauseSpawn();
        levelProgressService.PauseProgress();
        runtimeService.Level.Tower.Blocks.EndAttackFlow();
    }

    private void ResumeBattle()
    {
        var tower = runtimeService.Level.Tower;
        var (blocks, gun) = (tower.Blocks, tower.Player.PlayerWeapon);
        // Blocks and gun are put back to their starting state before either attacks again, so the
        // new stage does not begin with the aim of the old one.
        blocks.ResetWeaponsRotation();
        gun.ResetPlayer();
        enemies.ResumeSpawn();
        enemies.StartNewStage();
        blocks.StartAttackFlow();
        gun.ResumePlayer();
    }
}

/// <summary>Hides the battle while it jumps to a checkpoint.</summary>
public sealed class CheckpointCurtainUI : SleepingWindow
{
    /// <summary>All that is seen of it.</summary>
    public required Node Cloth { get; init; }

    public int SortingOrder => Node.Need<Canvas>().Order;

    protected override Node Sleeper => Cloth;
}
