using Zorvel.Data;
using Zorvel.Framework.States;
using Zorvel.Gameplay.Enemies;
using Zorvel.Meta.Profile;
using Zorvel.Progress;
using Zorvel.Progress.Server;
using Zorvel.Services;
using Zorvel.Services.Currencies;
using Zorvel.Ui.Panels;

namespace Zorvel.Modes.Boss;

/// <summary>
/// Takes a key for the beaten boss, rewards the player and leads him back to the classic mode. All of it is changed in one frame, and
/// so saved together, before anything is shown.
/// </summary>
public sealed class ZorvelBossTotalWinState(
    BossModeController enemies, ModePanels panels, BossKeysCurrencyService keys, IZorvelBossRewardsService rewardsService, LevelWonService levelWonService,
    GeneralProgressService generalProgressService, IBossProgress bossProgress, TowerReset towerReset,
    ICloudSaveService cloudSaveService, ModeChange modeChange, ProfileService profileService, VictoryCheer victoryCheer) : State, IFixedUpdatableState
{
    private const float SecondsBeforeChest = 1.5f;

    public override async Task Enter()
    {
        keys.Spend(1);
        var chest = levelWonService.BossChestFlow(TakeReward(), SecondsBeforeChest);
        GoOnToNextBoss();
        panels.CoinsFlightPanel.Hide();
        panels.GamePanel.TopUIVisible(false);
        victoryCheer.Show(SecondsBeforeChest).Forget();
        await chest;
        cloudSaveService.SaveProgress().Forget();
        await modeChange.To(GameMode.Classic);
    }

    public void FixedUpdate() => enemies.Move();

    /// <summary>The experience lies in the chest, if there is one.</summary>
    private RewardData? TakeReward()
    {
        var reward = rewardsService.GetBossReward(generalProgressService.BossLevelGlobalIndex);
        if (reward == null)
            profileService.AddExp(PlaceType.Boss);
        else if (profileService.GetExpForPlace(PlaceType.Boss) is > 0 and var experience)
            reward.CurrencyRewards.Add(new() { CurrencyType = CurrencyType.Exp, Count = experience });
        return reward;
    }

    private void GoOnToNextBoss()
    {
        bossProgress.BossReceivedDamage = 0;
        generalProgressService.BossLevelIndex = generalProgressService.BossLevelGlobalIndex + 1;
        towerReset.Reset();
    }
}
