using Zorvel.Data;
using Zorvel.Gameplay.Cameras;
using Zorvel.Gameplay.Combat;
using Zorvel.Gameplay.Towers;

namespace Zorvel.Gameplay.Enemies;

/// <summary>One large enemy who comes up to the tower, gets ready, and then strikes at it for as long as he lives.</summary>
public abstract class BaseBoss : Healthable, IDamageNumberSource
{
    private const int FramesBetweenNumbers = 4;

    private ShakeCameraService _shakeCameraService = null!;

    /// <summary>How far beyond the right edge of the picture he sets out.</summary>
    public float SpawnDistanceBeforePlayer { get; set; }

    /// <summary>He waits for the tower, which must then roll up closer.</summary>
    public bool IsBossUnmoved { get; init; }

    public bool IsSpawnerForOtherEnemies => Attacker.DistanceAttackComponent != null;

    /// <summary>He is near, and the tower must brake.</summary>
    public bool IsComing { get; protected set; }

    /// <summary>His entrance is over: he strikes and may be aimed at.</summary>
    public bool IsReady { get; protected set; }

    public BossConfig Config { get; private set; } = null!;

    public BossAttacker Attacker => field ??= Node.Need<BossAttacker>();

    public BossAnimator BossAnimator => field ??= Node.Need<BossAnimator>();

    public DamageNumberEffect DamageNumberEffect => field ??= new DamageNumberEffect(this, FramesBetweenNumbers);

    /// <summary>The tower.</summary>
    protected Node Target { get; private set; } = null!;

    /// <summary>Sends him on his way.</summary>
    public void Init(BossConfig config, Node target, ShakeCameraService shakeCameraService, float currentHealth, float maxHealth)
    {
        (Config, Target, _shakeCameraService) = (config, target, shakeCameraService);
        DeathSoundType = config.DeathSound;
        BossAnimator.SetShakeCameraService(shakeCameraService);
        InitHealth(currentHealth, maxHealth);
        OnInit();
        Appearance();
    }

    /// <param name="levelEnemies">The list into which the callback's indices point.</param>
    public void SetCallbackForEnemiesSpawner(ManualSpawn manuallySpawnEnemyCallback, IReadOnlyList<EnemyConfig> levelEnemies)
    {
        var index = levelEnemies.ToList().FindIndex(kind => kind.Name == Config.Minion?.Name);
        if (index >= 0)
            Attacker.SetMinions(manuallySpawnEnemyCallback, index);
    }

    public override void TakeDamage(DamageData damageData)
    {
        base.TakeDamage(damageData);
        if (Get<InvulnerabilityHandler>() is not { IsInvulnerable: true })
            DamageNumberEffect.Handle(damageData);
    }

    /// <summary>In the rhythm of all enemies' attacks, with the blocks from the bottom up.</summary>
    public abstract void AttackCheck(IReadOnlyList<Block> blocksList, PlayerOnTower? towerPlayerOnTower);

    /// <summary>Every physics step. It only keeps his legs in step with his way.</summary>
    public abstract void Move();

    /// <summary>Also for the moment of a clip at which he hits the ground.</summary>
    public void ShakeDeadCamera() => _shakeCameraService.EnemyTowerDestroyShake();

    /// <summary>What is left of him is seen no more, and stops smoking.</summary>
    public void FadeAway(float seconds)
    {
        foreach (var view in Node.GetAllInChildren<SpriteView>(includeInactive: true))
            World.Tweens.To(view, static v => v.Alpha, static (v, alpha) => v.Alpha = alpha, 0f, seconds);
        foreach (var particles in Node.GetAllInChildren<ParticleSystem>(includeInactive: true))
            particles.Emits = false;
    }

    protected abstract void OnInit();

    /// <summary>Starts the entrance, which ends with <see cref="IsReady"/>.</summary>
    protected abstract void Appearance();

    protected abstract void Die();

    protected sealed override void DiedAction(DamageData lastDamageData)
    {
        base.DiedAction(lastDamageData);
        Get<LongDamageEffectComponent>()?.Cleanup();
        Die();
        ShakeDeadCamera();
    }
}

/// <summary>The explosions in which a boss goes down.</summary>
public sealed class BossDeathEffect : DeathEffect
{
    protected override void Place(Node effect, SortingGroup? group) =>
        effect.Position = Node.Need<DamageColliderComponent>().Center with { X = Node.Position.X };
}
