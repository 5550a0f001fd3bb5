using System.Numerics;
using Zorvel.Gameplay.Cameras;
using Zorvel.Gameplay.Level;
using Zorvel.Gameplay.Towers;
using Zorvel.Meta.Profile;
using Zorvel.Progress;
using Zorvel.Services;
using Zorvel.Services.Currencies;
using Zorvel.Ui.Panels;
using Zorvel.Ui.PreLevel;

namespace Zorvel.Modes;

/// <summary>What goes on around the tower on the home screen of any mode.</summary>
public sealed class HomeScene(
    World world, IZorvelRuntimeService runtimeService, ModePanels panels, GeneralProgressService generalProgressService,
    IBattleProgress battleProgress, CameraFollowService cameraFollowService, HomeCamera homeCamera, TowerBlocksService towerBlocksService,
    GeneralCoinsService generalCoinsService, InLevelCoinsService inLevelCoinsService, ExpFlight expFlight)
{
    private const float CoinsDelay = 0.4f;

    /// <summary>He comes once for each classic level.</summary>
    private bool HeroArrives => battleProgress.Model.PortalLevelIndex != generalProgressService.LevelGlobalIndex;

    /// <summary>Lets the player build his tower.</summary>
    /// <param name="screen">The mode's home screen.</param>
    /// <param name="coinsPlacement">Of the video that brings coins.</param>
    public void Offer(IHomeScreen screen, string coinsPlacement)
    {
        screen.Show();
        screen.BlocksDragUI.Activate(runtimeService.Level.Tower);
        screen.GetCoinsRewardButton.Refresh(coinsPlacement);
        screen.GetCoinsRewardButton.TrackRewardOffer();
        homeCamera.Start(HeroArrives);
    }

    /// <summary>Opens the curtain.</summary>
    public void Reveal()
    {
        towerBlocksService.Initialize();
        panels.FinalCurtain.Hide();
        panels.CoinsFlightPanel.Show();
        cameraFollowService.SetPreLevelCameraOffset();
        JumpFromPortalAnimIfNeed();
    }

    /// <summary>The wallet holds the coins of a lost attempt already; now its counter gets them, and the profile its experience.</summary>
    public async Task ProcessCoinsAfterLevel(bool untilLanded, CancellationToken token)
    {
        expFlight.Start(runtimeService.Level.Tower.Node, token).Forget();
        if (inLevelCoinsService.SavedCoinsAmountToGiveOut is > 0 and var coins)
        {
            await world.Waits.Seconds(CoinsDelay, token);
            var isLanded = false;
            generalCoinsService.SpawnCoinAfterLevel(Vector2.Zero, coins, () => isLanded = true, PositionType.localInHolder);
            await world.Waits.Until(() => isLanded || !untilLanded, token);
        }
        inLevelCoinsService.ResetCoinsInCurrentAttempt();
    }

    public void Leave(IHomeScreen screen)
    {
        screen.BlocksDragUI.Deactivate();
        homeCamera.Stop();
        screen.Hide();
    }

    private void JumpFromPortalAnimIfNeed()
    {
        if (!HeroArrives)
            return;
        battleProgress.SetPortalLevelIndex(generalProgressService.LevelGlobalIndex);
        runtimeService.Level.Tower.PortalHandle.LevelStartPortal();
    }
}
