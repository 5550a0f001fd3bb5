/*
 * Carries out the bomb once its bubble has been earned. Enter stops the spawning, kills the
 * enemies, damages the enemy tower and plays the show in one go. It then waits out the time
 * without enemies, lets them spawn again and stops the bubble's machine, which sets NeedToDispose.
 */
using System.Numerics;
using Zorvel.Config;
using Zorvel.Data;
using Zorvel.Framework.Logging;
using Zorvel.Gameplay.Cameras;
using Zorvel.Gameplay.Enemies;
using Zorvel.Gameplay.Level;
using Zorvel.Services.Audio;
using Zorvel.Services.Effects;
using Zorvel.Ui.Panels;

namespace Zorvel.Offers.Bubbles;

/// <summary>Clears the road, hurts the enemy tower, and keeps new enemies away for a while.</summary>
public sealed class BubbleBoosterBombExplosionState(
    World world, IAudioService audioService, IConfigService configService, IEffectsService effectsService,
    EnemiesController enemiesController, ShakeCameraService shakeCameraService, IZorvelRuntimeService runtimeService,
    ModePanels panels) : BubbleBoosterState
{
    private const float DistanceBeforeTower = 6;
    private const int FrontFlameOrder = -100;

    public override async Task Enter()
    {
        // The blast may win the battle, which leaves this state.
        var token = CancellationTokenSource.Token;
        var config = configService.BubbleBoosterConfig;
        world.Events.Add("BombBubble", "exploded");
        audioService.OverlapSound(SoundType.BubbleBoosterNuclear, startCutoffDuration: 0, delay: 3, fadeOutDuration: 1.5f, overlapLowpassValue: 0);
        enemiesController.PauseSpawn();
        enemiesController.KillAllEnemies();
        TryDealDamageToTower(config.BoosterBomb_TowerDamagePercent);
        TryPlayExplosionEffects();

        await world.Waits.Seconds(config.BoosterBomb_NoSpawnTime, token);
        enemiesController.ResumeSpawn();
        Bubble.StopMachine();
    }

    private void TryDealDamageToTower(int percent)
    {
        // An enemy tower that is not activated yet, or none at all, takes no damage.
        if (enemiesController.CurrentTower is not { IsActivated: true } tower)
            return;
        // The share is taken from the full health, not from what is left: 30 percent of 2000 is
        // 600. Multiplying first matters, since percent is an int and percent / 100 would give 0
        // for anything from 0 to 99.
        tower.TakeDamage(new BubbleBoosterDamageData(tower.HealthComponent.CurrentFullHealth * percent / 100)
        {
            DamagePosition = tower.DamageColliderComponent.DamageableTransform.Position,
        });
    }

    /// <summary>Whatever goes wrong with the show, the enemies must come again.</summary>
    private void TryPlayExplosionEffects()
    {
        try
        {
            // Runs inside Enter between PauseSpawn and ResumeSpawn, so an exception let through
            // would end Enter with the spawning still paused. A failure part way leaves out the
            // effects after it.
            PlayExplosionEffects();
        }
        catch (Exception error)
        {
            Log.BubbleBooster.Error(error.Message);
        }
    }

    private void PlayExplosionEffects()
    {
        shakeCameraService.NuclearExplosionShake();
        panels.GamePanel.Bubbles.Splasher.Splash();
        var level = runtimeService.Level;
        var place = new Vector2(level.Tower.Node.Position.X + DistanceBeforeTower, 0);
        var road = level.CurrentLvl.RoadEffectsPool.RoadHitBulletEffectRoot;
        effectsService.PlayAt(EffectName.BubbleBombNuclearExplosion, place);
        effectsService.PlayAt(EffectName.BubbleBombBackRoadFlame, place, road);
        // When PlayAt returns null, Need is not called and no order is set.
        effectsService.PlayAt(EffectName.BubbleBombFrontRoadFlame, place)?.Node.Need<SortingGroup>().Order = FrontFlameOrder;
    }
}
