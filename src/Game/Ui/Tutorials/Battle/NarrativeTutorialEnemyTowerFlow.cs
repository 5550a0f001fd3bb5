using System.Numerics;
using Zorvel.Data;
using Zorvel.Framework.Ui;
using Zorvel.Gameplay.Enemies;
using Zorvel.Gameplay.Level;
using Zorvel.Ui.Panels;

namespace Zorvel.Ui.Tutorials;

/// <summary>The road falls quiet, the tower rolls up to the first enemy tower, and the narrator tells what it is and how to aim at it.</summary>
public sealed class NarrativeTutorialEnemyTowerFlow(
    World world, IZorvelRuntimeService runtime, EnemiesController enemies, ModePanels panels, TutorialService tutorials, NarrativeTutorialPanelService narrator)
{
    private const float NearEnough = 0.1f;

    /// <summary>What the actors take of the picture, above and below their feet.</summary>
    private static readonly Bounds Stage = new(new(0, -0.3f), new(0, 5.8f));

    private bool HasStopped =>
        enemies.StopObject is { IsExist: true } stop
        && Vector2.Distance(runtime.Level.Tower.Mover.Node.Position, stop.CurrentPos) <= stop.DistanceBeforeStop + NearEnough;

    /// <summary>It breaks off if the enemy tower falls before its turn. However it ends, the battle goes on as before.</summary>
    /// <param name="token">Cancelled when the battle ends.</param>
    public async Task Execute(CancellationToken token)
    {
        var (enemyTower, gun) = (enemies.CurrentTower, runtime.Level.Player.PlayerWeapon);
        if (enemyTower.Get<NarrativeTutorialTowerFlowComponent>() is not { } points)
            return;
        enemies.PauseSpawn();
        try
        {
            await WaitFor(() => enemies.EnemiesList.Count == 0 && enemyTower.IsActivated);
            gun.ResetPlayer();
            await WaitFor(() => HasStopped);
            tutorials.IsEnemyTowerPassed = true;
            var enemy = enemies.SpawnEnemyManually(0, points.SpawnPoint.Position, 0);
            await WaitFor(() => !enemies.EnemiesList.Contains(enemy) || enemy!.Node.Position.X <= points.ExitPoint.Position.X);
            await ShowEnemyTower(enemyTower, enemy);
            await ShowAiming(token);
        }
        finally
        {
            if (!token.IsCancellationRequested)
            {
                gun.ResumePlayer();
                enemies.ResumeSpawn();
            }
        }

        async Task WaitFor(Func<bool> condition)
        {
            await world.Waits.Until(() => enemies.CurrentTower != enemyTower || condition(), token);
            if (enemies.CurrentTower != enemyTower)
                throw new OperationCanceledException("The enemy tower has fallen.");
        }
    }

    private static Bounds StageAt(Node feet) => new(feet.Position + Stage.Min, feet.Position + Stage.Max);

    private async Task ShowEnemyTower(EnemyTower enemyTower, SimpleEnemy? enemy)
    {
        using var walls = new LiftedActor(enemyTower.HealthView.Content, UILayerOrder.TutorialActors);
        using var walker = new LiftedActor(enemy?.HealthView.Content, UILayerOrder.TutorialActors + 1);
        await narrator.ShowPanel(TutorialState.EnemyTower, pauseGame: true, beside: StageAt(enemyTower.Node));
    }

    /// <summary>Only presses that aim reach the battle. The first one sends her away, unless it comes before anybody can have seen her.</summary>
    private async Task ShowAiming(CancellationToken token)
    {
        token.ThrowIfCancellationRequested();
        var (hero, area) = (runtime.Level.Player, panels.GamePanel.PlayerAttackInputArea);
        var hint = hero.Node.GetInChildren<PlayerTutorialComponent>(includeInactive: true)!.Node;
        using var lifted = new LiftedActor(hero.Node, UILayerOrder.TutorialActors);
        hint.SetActive(true);
        hero.PlayerWeapon.SetAimAreaState(true);
        var stage = StageAt(runtime.Level.Tower.Node).Union(new(hero.TopPos.Position, hero.TopPos.Position));
        var speech = narrator.ShowPanel(TutorialState.Shotgun, pauseGame: true, stage, gap: (RectNode)area.Node);
        await world.Waits.Until(() => speech.IsCompleted || narrator.IsNoticed && world.Input.WentDown && area.PointerDownInArea, token).Quietly();
        narrator.TryHidePanel();
        hint.SetActive(false);
    }
}

/// <summary>Lets an enemy tower show what it is for: somebody comes out of it.</summary>
public sealed class NarrativeTutorialTowerFlowComponent : Component
{
    public required Node SpawnPoint { get; init; }

    /// <summary>Here he is to be seen whole.</summary>
    public required Node ExitPoint { get; init; }
}

/// <summary>Marks the hand beside the hero that shows how to aim. It sleeps but for that lesson.</summary>
public sealed class PlayerTutorialComponent : Component;
