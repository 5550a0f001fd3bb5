/*
 * Brings enemies into the running level and handles what follows their death. Both public spawn
 * methods go through Spawn, which asks the factory for an enemy and enters it in the roster.
 * OnDied pays out the coins, lets out any children and then reports the death to the summary and
 * the progress. Children skip Spawn and its limit, and are thrown from their parent's place to set
 * landing points.
 */
using System.Numerics;
using Zorvel.Framework.Extensions;

namespace Zorvel.Gameplay.Enemies;

public sealed partial class EnemiesController
{
    private const int AnySkin = -1;

    /// <summary>
    /// Built anew at each use, so stage and tower state are current. Without a roadmap config the
    /// difficulty is 1, which the factory turns into skin level 0.
    /// </summary>
    private EnemySpawnPlace Place => new(
        CurrentLevel, progress.CurrentStageIndex, generalProgressService.LevelShowNumber, CurrentTower.IsActivated,
        runtimeService.RoadmapLevelConfig?.DifficultyId ?? 1);

    /// <summary>Lets an enemy come from the right.</summary>
    /// <param name="enemyLevelIndex">The kind's place in the level's list.</param>
    public void SpawnEnemy(int enemyLevelIndex) => Spawn(enemyLevelIndex, AnySkin);

    /// <summary>The same at a given place; none if too many live or the kind may not come now.</summary>
    public SimpleEnemy? SpawnEnemyManually(int enemyLevelIndex, Vector2 spawnPos, int skinIndex)
    {
        var enemy = Spawn(enemyLevelIndex, skinIndex);
        if (enemy != null)
            enemy.Node.Position = spawnPos;
        return enemy;
    }

    private SimpleEnemy? Spawn(int enemyLevelIndex, int skinIndex)
    {
        // Asked before the factory runs, so that no body is built that the roster has no room for.
        if (_roster.IsFull)
            return null;
        var enemy = enemyFactory.CreateSimple(
            Place, runtimeService.LevelConfig.SimpleEnemiesList, enemyLevelIndex, cameraFollowService.MaxWorldXPos, skinIndex,
            SpawnEnemyManually);
        if (enemy != null)
            _roster.Add(enemy);
        return enemy;
    }

    private void OnDied(SimpleEnemy enemy)
    {
        if (CanSpawnCurrencyAfterKill)
            inLevelCoinsService.SpawnCoinForEnemy(enemy.DamageColliderComponent.GetRandomDamagePoint(), enemy.EnemyConfig);
        if (enemy.EnemyConfig.EnemyToSpawnOnDeath != null)
            SpawnEnemyOnEnemyDeath(enemy);
        classicSummaryBuilder.EnemyDied(enemy.Node.Name);
        progress.DestroyEnemy();
    }

    /// <summary>However many live already; nothing comes out of those who went with their tower.</summary>
    private void SpawnEnemyOnEnemyDeath(SimpleEnemy diedEnemy)
    {
        if (diedEnemy.DeathbedDamageData is { IsForcedKill: true } ||
            diedEnemy.Node.GetInChildren<SpawnOnDeathDescription>() is not { } description)
        {
            return;
        }
        foreach (var point in description.SpawnPoints)
        {
            // The kind is the same for each point, so a null at the first one means that none will
            // come.
            if (enemyFactory.TrySpawnEnemyOnDeath(diedEnemy, Place) is not { } child)
                return;
            JumpOut(child, point);
            _roster.Add(child);
        }
    }

    /// <summary>The child tumbles through the air and bumps into nobody before it lands.</summary>
    private static void JumpOut(SimpleEnemy child, SpawnPointDescription point)
    {
        const float mostLeft = -20;
        const float mostRight = 15;
        var (look, body) = (child.WarriorVariant, child.Mover.GetRigidBody2D());
        // Off until the jump is done; a child whose jump never finished would keep its main
        // collider off.
        look.MainCollider.Node.SetActive(false);
        child.Node.Jump(point.EndPosition.Position, point.JumpPower, 1, point.JumpDuration).Ease(point.JumpCurve).LinkedTo(look)
            .OnDone(() => look.MainCollider.Node.SetActive(true));
        // Half the jump's time for each of two swings: a jump of 1 second tilts for 0.5 and
        // returns for 0.5.
        child.Node.TweenRotation(RandomExtensions.GetRandom(mostLeft, mostRight), point.JumpDuration / 2).Ease(point.JumpCurve)
            .BackAndForth(2).LinkedTo(look)
            .OnStart(() => body.Freeze = Freeze.None)
            .OnDone(() =>
            {
                // Set upright before the rotation is frozen again, or a leftover tilt would stay.
                child.Node.Rotation = 0;
                body.Freeze = Freeze.Rotation;
            });
    }
}
