/*
 * Makes the two effects known here on request and puts them into the scene; other names give null,
 * so callers must be ready for that.
 */
using Zorvel.Content.Effects;
using Zorvel.Services.Effects;

namespace Zorvel.Content.Showcases;

/// <summary>The effects that showcases of the tower need, made when they are asked for.</summary>
public sealed class StageEffects(World world) : IEffectsService
{
    public Task Initialize() => Task.CompletedTask;

    /// <summary>
    /// Nothing is kept for reuse: each request for a known effect builds a new node.
    /// </summary>
    public EffectPlayer? GetEffect(EffectName effectName) => effectName switch
    {
        EffectName.DestroyBlock => world.Scenes.Put(TowerEffects.DestroyBlock(world)).Get<EffectPlayer>(),
        EffectName.EnemyTowerExplosionZombieCity => BigExplosion(),
        _ => null,
    };

    public EffectPlayer? GetUIEffect(EffectName effectName) => null;

    private EffectPlayer BigExplosion()
    {
        var explosion = new Node("Big explosion") { Blasts.Explosion(world.Drawings).Scaled(2.1f).At(0, 2.3f) };
        var player = new EffectPlayer { ParticleSystems = explosion.GetAllInChildren<ParticleSystem>() };
        // The particle systems are kept from starting by themselves before the node enters the
        // scene, which leaves their start to the player that holds them.
        foreach (var system in player.ParticleSystems)
            system.StartsItself = false;
        explosion.Add(player);
        explosion.Add(new SortingGroup());
        return world.Scenes.Put(explosion).Need<EffectPlayer>();
    }
}
