/*
 * Extends the level's bindings with those needed to spawn enemies: the world's enemy-body config,
 * stats that give attacks no strength, the enemy factory and a bullet pool.
 */
using Zorvel.Content.Templates.Enemies;
using Zorvel.Gameplay.Enemies;

namespace Zorvel.Content.Showcases;

/// <summary>Adds what makes enemies.</summary>
public class CrowdStage(CameraView camera) : LevelStage(camera)
{
    public override void InstallBindings(Container container)
    {
        base.InstallBindings(container);
        container.BindInstance(EnemyBodies.ConfigOf(World));
        container.Bind<ShownStats>();
        container.Bind<EnemyFactory>();
        container.Bind<BulletsPoolService>();
    }
}
