using Zorvel.Gameplay.Abilities.Boosters;
using Zorvel.Gameplay.Towers;
using Zorvel.Services.Energy;
using Zorvel.Ui.Battle;
using Zorvel.Ui.Panels;

namespace Zorvel.Modes;

/// <summary>Switches energy and boosters on and off with a battle, in any mode.</summary>
public sealed class BattleBoosters(
    ModePanels panels, IBoosterService boosterService, ResourceSpawnService spawnService, TowerBlocksService towerBlocksService)
{
    private ZorvelGamePanel Panel => panels.GamePanel;

    /// <summary>Also shows the battle's panel.</summary>
    /// <param name="adsKey">The placement of the video that brings energy.</param>
    public void Start(Tower tower, string adsKey)
    {
        Panel.SetupBoosters(tower);
        towerBlocksService.OnBlocksUpdated += boosterService.UpdateBoostersAvailability;
        boosterService.UpdateBoostersAvailability();
        spawnService.StartProduceResource();
        Panel.BoostersPanel.SetState(true);
        Panel.Show();
        Panel.GetResourceRewardButton.SetKey(adsKey);
        Panel.GetResourceRewardButton.TrackRewardOffer();
    }

    /// <summary>Before the weapons are told that the battle is over.</summary>
    public void Stop()
    {
        Panel.BoostersPanel.Unsubscribe();
        Panel.BoostersPanel.SetState(false);
        Panel.BoostersPanel.Hide();
        Panel.GetResourceRewardButton.StopRewardLoading();
        spawnService.StopProduceResource();
        towerBlocksService.OnBlocksUpdated -= boosterService.UpdateBoostersAvailability;
        boosterService.Cleanup();
    }
}
