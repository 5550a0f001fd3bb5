using System.Numerics;
using Zorvel.Data;
using Zorvel.Gameplay.Cameras;
using Zorvel.Gameplay.Combat;
using Zorvel.Gameplay.Level;
using Zorvel.Gameplay.Towers;
using Zorvel.Services;
using Zorvel.Services.Audio;

namespace Zorvel.Gameplay.Enemies;

/// <summary>The regular enemies of one fight, from their coming to their death: each controller keeps its own.</summary>
public sealed class EnemyRoster(
    World world, EnemyFactory enemyFactory, CameraFollowService cameraFollowService, GeneralProgressService generalProgressService,
    LevelProgressService progress, EnemiesDamageNumbersService damageNumbersService, IAudioService audioService)
{
    /// <summary>No more come while so many live, but for those that come out of others.</summary>
    public const int MaxEnemiesOnScene = 100;

    /// <summary>Who came down behind the tower and is left so far behind, well outside the picture, would never be reached again.</summary>
    private const float LostDistance = 6;

    private readonly List<SimpleEnemy> _living = new(MaxEnemiesOnScene);
    private readonly List<SimpleEnemy> _attacking = new(MaxEnemiesOnScene);
    private readonly List<Healthable> _targets = [];
    private readonly List<Healthable> _aims = new(MaxEnemiesOnScene + 1);
    private Vector2? _fallenHero;

    /// <summary>Raised when the dead one has left the list.</summary>
    public event Action<SimpleEnemy>? Died;

    /// <summary>Those farther back come first.</summary>
    public IReadOnlyList<SimpleEnemy> Living => _living;

    /// <summary>Where the next one comes, as strong as the player's level makes it.</summary>
    /// <param name="level">The running one.</param>
    /// <param name="stageIndex">The stage, counted from 0, whose strength it has.</param>
    /// <param name="isEnemyTowerActivated">Whether the tower of the stage stands on the road.</param>
    public EnemySpawnPlace PlaceIn(BuiltLevel level, int stageIndex, bool isEnemyTowerActivated) => new(
        level.CurrentLvl, stageIndex, generalProgressService.LevelShowNumber, isEnemyTowerActivated, level.RoadmapLevelConfig.DifficultyId);

    /// <summary>Lets one come from the right; none if too many live or the kind may not come now.</summary>
    /// <inheritdoc cref="EnemyFactory.CreateSimple"/>
    public SimpleEnemy? Spawn(
        EnemySpawnPlace place, IReadOnlyList<EnemyConfig> kinds, int enemyLvl, int skinIndex, ManualSpawn manuallySpawnCallback)
    {
        if (_living.Count >= MaxEnemiesOnScene)
            return null;
        var enemy = enemyFactory.CreateSimple(place, kinds, enemyLvl, cameraFollowService.MaxWorldXPos, skinIndex, manuallySpawnCallback);
        if (enemy != null)
            Add(enemy);
        return enemy;
    }

    /// <summary>Lets out who is inside a dead one, however many live already; nothing comes out of those who went with their tower.</summary>
    public void SpawnEnemyOnEnemyDeath(SimpleEnemy diedEnemy, EnemySpawnPlace place)
    {
        if (diedEnemy.DeathbedDamageData is { IsForcedKill: true } ||
            diedEnemy.Node.GetInChildren<SpawnOnDeathDescription>() is not { } description)
        {
            return;
        }
        foreach (var point in description.SpawnPoints)
        {
            if (enemyFactory.TrySpawnEnemyOnDeath(diedEnemy, place) is not { } child)
                return;
            point.LetJump(child);
            Add(child);
        }
    }

    /// <summary>All who live and then an enemy tower or a boss, for weapons to aim at. The next call fills the same list anew.</summary>
    public IReadOnlyList<Healthable> With(Healthable? bigTarget)
    {
        _aims.Clear();
        foreach (var enemy in _living)
            _aims.Add(enemy);
        if (bigTarget != null)
            _aims.Add(bigTarget);
        return _aims;
    }

    public void Move()
    {
        for (var i = 0; i < _living.Count; i++)
        {
            _living[i].Move();
            if (_fallenHero is { } place)
                _living[i].CheerIfNear(place);
        }
    }

    /// <summary>Lets all attack what they reach; some die of it.</summary>
    public void AttackCheck(IReadOnlyList<Block> blocks, Healthable hero)
    {
        _targets.Clear();
        for (var i = 0; i < blocks.Count; i++)
            _targets.Add(blocks[i]);
        if (hero.HealthComponent.IsAlive)
            _targets.Add(hero);
        _attacking.Clear();
        _attacking.AddRange(_living);
        foreach (var enemy in _attacking)
        {
            if (_targets.Count > 0 && enemy.Node.Position.X < _targets[0].Node.Position.X - LostDistance)
                enemy.ForceKill();
            else
                enemy.AttackCheck(_targets);
        }
    }

    public void ResetAttack()
    {
        foreach (var enemy in _living)
            enemy.ResetAttack();
    }

    public void HoldBreath(bool isHeld)
    {
        foreach (var enemy in _living)
            enemy.HoldBreath(isHeld);
    }

    public void CheerAt(Vector2 fallen) => _fallenHero = fallen;

    public void SetSortingOrder() => _living.SetSortingOrder();

    /// <summary>Every frame of a battle: keeps the numbers of their hits going, and those of the boss if they stand by one.</summary>
    public void UpdateEffects(IDamageNumberSource? boss = null)
    {
        damageNumbersService.UpdateEffects(_living);
        if (boss != null)
            damageNumbersService.UpdateEffects(boss);
    }

    public void KillAll()
    {
        foreach (var enemy in _living.ToList())
            enemy.ForceKill();
    }

    /// <summary>Takes all away without a death.</summary>
    public void DestroyAll()
    {
        foreach (var enemy in _living)
            enemy.Node.Destroy();
        _living.Clear();
        _fallenHero = null;
    }

    private void Add(SimpleEnemy enemy)
    {
        _living.Add(enemy);
        LetBeHeard(enemy);
        enemy.OnDied += () =>
        {
            _living.Remove(enemy);
            GlobalCalculator.Of(world).EnemiesDied++;
            Died?.Invoke(enemy);
        };
        progress.CurrentSpawnedEnemies++;
        GlobalCalculator.Of(world).EnemiesSpawned++;
        world.Events.Add(enemy.EnemyConfig.Name, "spawned");
    }

    private void LetBeHeard(SimpleEnemy enemy)
    {
        audioService.AliveMobsLoopAudioController.AddSoundType(enemy.AliveSoundType);
        enemy.OnDied += Silence;
        enemy.OnAliveHealthableDestroy += Silence;

        void Silence() => audioService.AliveMobsLoopAudioController.RemoveSoundType(enemy.AliveSoundType);
    }
}
