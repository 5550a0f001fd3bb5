/*
 * Sends walkers at a tower that has been stopped, up to size of them from the timed spawning. Load
 * prepares the level and the enemy kinds in the background, and until it is done and the tower
 * exists, IsReady holds back FixedUpdate and Update. The first ready step opens the level; the
 * following ones spawn and move enemies, while Update times their attacks. Push, Hit and Freeze
 * act on Nearest, Blast on everyone in _enemies, which enemies leave when they die.
 */
using System.Numerics;
using Zorvel.Config;
using Zorvel.Data;
using Zorvel.Gameplay.Abilities.Buffs;
using Zorvel.Gameplay.Combat;
using Zorvel.Gameplay.Enemies;
using Zorvel.Gameplay.Level;
using Zorvel.Gameplay.Towers;
using Zorvel.Gameplay.Weapons;

namespace Zorvel.Content.Showcases;

/// <summary>Sends a crowd of walkers against a tower that stands still. Scripts call what may happen to it.</summary>
public sealed class ShownCrowd(int size, string kindNames) : Component, IFixedUpdate, IUpdate
{
    private const int StepsBetweenAttacks = 3;
    private const int StepsBetweenSpawns = 12;
    private const float FirstDistance = 5;

    [Inject] private readonly EnemyFactory _enemyFactory = null!;
    [Inject] private readonly Container _container = null!;
    [Inject] private readonly ZorvelRuntimeService _battle = null!;

    private readonly List<SimpleEnemy> _enemies = [];
    private readonly List<Healthable> _targets = [];
    private IReadOnlyList<EnemyConfig> _kinds = [];
    private InvokeActionByFrame _attack = null!;
    private LevelData _level = null!;
    private int _steps;
    private int _spawned;

    public required ShownTower ShownTower { get; init; }

    public required Node Camera { get; init; }

    public IReadOnlyList<SimpleEnemy> Enemies => _enemies;

    public int Count => _enemies.Count;

    private bool IsReady => _kinds.Count > 0 && ShownTower.IsReady;

    public void FixedUpdate()
    {
        if (!IsReady)
            return;
        // Only the first ready step begins the level. _steps is 1 afterwards, so the spawns below
        // fall on steps 12, 24, 36 and so on.
        if (_steps++ == 0)
            Begin(ShownTower.Tower);
        // Takes the kinds in turn: with two of them 0, 1, 0, 1. A try counts towards size even if
        // the factory returns nothing.
        if (_spawned < size && _steps % StepsBetweenSpawns == 0)
            Spawn(_spawned++ % _kinds.Count);
        // Goes through a copy, because an enemy that dies takes itself out of _enemies, and
        // changing a list during its own foreach throws.
        foreach (var enemy in _enemies.ToList())
            enemy.Move();
    }

    public void Update()
    {
        if (!IsReady)
            return;
        _attack.Update(World.Clock.Delta);
        _enemies.SetSortingOrder();
        Camera.Position = new Vector2(ShownTower.Tower.Node.Position.X + 3, 0);
    }

    /// <summary>Throws back the one on the road that is nearest to the tower, and with it those behind it.</summary>
    public void Push(float power) => Nearest.Mover.KnockBack(power);

    public void Hit(float damage) => Nearest.TakeDamage(new DamageData(damage, DamageType.DirectHit));

    public void Freeze(float seconds) => CryoFlameTotalFreezeComponent.Freeze(Nearest, seconds, _container);

    /// <summary>Hits all.</summary>
    public void Blast(float damage)
    {
        foreach (var enemy in _enemies.ToList())
            enemy.TakeDamage(new DamageData(damage, DamageType.AOE));
    }

    protected override void OnStart()
    {
        _attack = new InvokeActionByFrame(Attack, StepsBetweenAttacks);
        Load().Forget();
    }

    /// <summary>
    /// Only enemies less than 0.2 above their ground count: with the ground at -3, one at -2.9 does
    /// and one at -2.7 doesn't. They come from the right, so the smallest x is nearest. MinBy
    /// returns null when nobody qualifies, hence the exception.
    /// </summary>
    private SimpleEnemy Nearest => _enemies.Where(static enemy => enemy.Node.Position.Y < enemy.GroundHeight + 0.2f).MinBy(static enemy => enemy.Node.Position.X)
        ?? throw new InvalidOperationException("Nobody is there yet.");

    private void Begin(Tower tower)
    {
        tower.Mover.Stop();
        ShownLand.Open(_battle, _level, tower);
        _level.Ceiling.StartMoveCeiling(tower.Player);
    }

    private async Task Load()
    {
        // Names are split at commas and compared exactly, so a space after a comma would leave
        // that kind out.
        var kinds = ConfigAssets.Of(World).Enemies.Where(kind => kindNames.Split(',').Contains(kind.Name)).WithAllTheyBring();
        await Task.WhenAll(kinds.SelectMany(static kind => kind.AllLooks).Select(static look => look.Load()));
        var scenery = await World.Assets.Load<Template>("Lands/Of/city/sky");
        var ground = await World.Assets.Load<Template>("Levels/Base");
        _level = ShownLand.Build(_container, ground, scenery);
        _level.ShadowsPool.ShadowSprite = (await World.Assets.Load<Drawing>("effects/shadow")).Whole;
        // Has to come last: it makes IsReady true, and the next step already uses _level.
        _kinds = kinds;
        World.Events.Add("Crowd", "ready");
    }

    private SimpleEnemy? Spawn(int kind)
    {
        var place = new EnemySpawnPlace(_level, StageIndex: 1, LevelShowNumber: 3, IsEnemyTowerActivated: false, DifficultId: 1);
        var edge = ShownTower.Tower.Node.Position.X + FirstDistance;
        if (_enemyFactory.CreateSimple(place, _kinds, kind, edge, -1, LetOut) is not { } enemy)
            return null;
        _enemies.Add(enemy);
        enemy.OnDied += () => _enemies.Remove(enemy);
        return enemy;
    }

    /// <summary>
    /// Handed to the factory for enemies that let out others. These skip the _spawned count, so the
    /// crowd can outgrow size. Spawn puts the newcomer at the usual edge first, then it is moved to
    /// the given place.
    /// </summary>
    private SimpleEnemy? LetOut(int kind, Vector2 place, int skin)
    {
        var enemy = Spawn(kind);
        enemy?.Node.Position = place;
        return enemy;
    }

    private void Attack()
    {
        // Filled anew for each round of attacks, so that blocks gained or lost since the last one
        // are accounted for.
        _targets.Clear();
        _targets.AddRange(ShownTower.Tower.Blocks.List);
        _targets.Add(ShownTower.Tower.Player);
        foreach (var enemy in _enemies.ToList())
            enemy.AttackCheck(_targets);
    }
}
