/*
 * Stages boss fights on a loop until a script takes over. OnStart begins Parade, which brings one
 * boss after another, and the public Bring ends that by raising _calls. Both go through the
 * private Bring, which loads the boss, resets the tower, builds a new level and spawns him there.
 * FixedUpdate then moves him and his minions, while Update times his attacks and hands the tower
 * its targets. Fire and Hit reach for Boss directly, so call them only while one is there.
 */
using System.Numerics;
using Zorvel.Config;
using Zorvel.Data;
using Zorvel.Gameplay;
using Zorvel.Gameplay.Cameras;
using Zorvel.Gameplay.Combat;
using Zorvel.Gameplay.Enemies;
using Zorvel.Gameplay.Level;
using Zorvel.Gameplay.Towers;
using Zorvel.Gameplay.Weapons;

namespace Zorvel.Content.Showcases;

/// <summary>Sends a boss against a standing tower. Left alone it shows all in turn; scripts call for the one they want.</summary>
public sealed class ShownBoss : Component, IFixedUpdate, IUpdate
{
    /// <summary>From the tower to the right edge of the picture.</summary>
    public const float Edge = 8.4f;

    private const int StepsBetweenAttacks = 3;
    private const float EndlessHealth = 1e6f;
    private const float BossHealth = 16000;
    private const float SecondsOfDeath = 4;

    [Inject] private readonly Container _container = null!;
    [Inject] private readonly EnemyFactory _enemyFactory = null!;
    [Inject] private readonly ShakeCameraService _shakeCameraService = null!;
    [Inject] private readonly ZorvelRuntimeService _battle = null!;

    /// <summary>
    /// Empty until Fire adds the boss, and emptied again by HoldFire when he dies or a new level is
    /// built.
    /// </summary>
    private readonly List<Healthable> _aims = [];
    private IReadOnlyList<BossConfig> _bosses = [];
    private InvokeActionByFrame _attack = null!;
    private LevelData? _level;
    /// <summary>
    /// Number of the latest scripted Bring; 0 means that the parade is still in charge.
    /// </summary>
    private int _calls;

    public required ShownTower ShownTower { get; init; }

    public string? FirstWorld { get; init; }

    /// <summary>None while he is being loaded.</summary>
    public BaseBoss? Boss { get; private set; }

    public List<SimpleEnemy> Minions { get; } = [];

    private Tower Tower => ShownTower.Tower;

    public void FixedUpdate()
    {
        Boss?.Move();
        foreach (var minion in Minions)
            minion.Move();
    }

    public void Update()
    {
        if (Boss == null)
            return;
        _attack.Update(World.Clock.Delta);
        Minions.SetSortingOrder();
        // The blocks get the list even when it is empty, the player's weapon only when it holds
        // something.
        Tower.Blocks.UpdateAvailableTargets(_aims);
        if (_aims.Count > 0)
            Tower.Player.PlayerWeapon.UpdateAvailableTargets(_aims);
    }

    /// <summary>The boss of a world, before a tower of so many blocks.</summary>
    public void Bring(string world, int blocks) => Bring(_bosses.First(boss => boss.World == world), blocks, ++_calls).Forget();

    /// <summary>The tower fights back.</summary>
    public void Fire()
    {
        _aims.Add(Boss!);
        Tower.Player.PlayerWeapon.BigTargetOnScene = true;
        ShownTower.FireAll();
    }

    /// <summary>
    /// The part is a share of the boss's full health: 0.25 deals 4000 of 16000.
    /// </summary>
    public void Hit(float part) => Boss!.TakeDamage(new DamageData(part * BossHealth, DamageType.DirectHit));

    protected override void OnCreate()
    {
        _bosses = ConfigAssets.Of(World).Bosses;
        _attack = new InvokeActionByFrame(Attack, StepsBetweenAttacks);
    }

    protected override void OnStart() => Parade().Forget();

    private async Task Parade()
    {
        _shakeCameraService.Initialize();
        // FindIndex gives -1 for a missing or unknown FirstWorld, which Max turns into the first
        // boss. The number only grows and the remainder wraps it: with three bosses and a start at
        // 2, the order is 2, 0, 1.
        for (var number = Math.Max(_bosses.ToList().FindIndex(boss => boss.World == FirstWorld), 0); _calls == 0; number++)
        {
            await Bring(_bosses[number % _bosses.Count], blocks: 4, call: 0);
            // _calls is tested before Boss because a scripted Bring sets Boss to null; the && then
            // keeps it from being read. The wait after Fire relies on the same order.
            await World.Waits.While(() => _calls == 0 && !Boss!.IsReady, DestroyToken);
            if (_calls == 0)
                Fire();
            await World.Waits.While(() => _calls == 0 && Boss!.HealthComponent.IsAlive, DestroyToken);
            await World.Waits.Seconds(SecondsOfDeath, DestroyToken);
        }
    }

    private async Task Bring(BossConfig config, int blocks, int call)
    {
        // Stops FixedUpdate and Update from driving the old boss, though the level he was spawned
        // under stays until BuildLevel destroys it.
        Boss = null;
        await World.Waits.While(() => !ShownTower.IsStacked, DestroyToken);
        await Task.WhenAll([config.BossPrefabContainer.Load(), .. config.Minion?.AllLooks.Select(static look => look.Load()) ?? []]);
        var land = await World.Assets.Load<Template>($"Lands/Of/{config.World}/sky-2");
        var ground = await World.Assets.Load<Template>("Levels/Base");
        // A newer call may have come in during the loading. If call 2 arrives while call 1 loads,
        // call 1 finds _calls at 2 and leaves before it touches tower or level.
        if (call != _calls)
            return;
        PrepareTower(blocks);
        Spawn(config, BuildLevel(ground, land));
    }

    private void PrepareTower(int blocks)
    {
        Tower.Mover.Stop();
        // Sells the block just above the wanted height: with five blocks and four wanted, that is
        // index 4. Both loops end only because List changes within each call.
        while (Tower.Blocks.List.Count > blocks)
            ShownTower.Sell(blocks);
        while (Tower.Blocks.List.Count < blocks)
            ShownTower.Buy();
        // Comes after the buying, since ShownTower gives new blocks just 500 health.
        foreach (var victim in Tower.Blocks.List.Append<Healthable>(Tower.Player))
            victim.HealthComponent.InitHealth(EndlessHealth);
    }

    private LevelData BuildLevel(Template ground, Template land)
    {
        // The old level goes first, and its minions leave the list so that FixedUpdate no longer
        // moves them.
        _level?.Node.Destroy();
        Minions.Clear();
        HoldFire();
        _level = ShownLand.Build(_container, ground, land);
        ShownLand.Open(_battle, _level, Tower);
        return _level;
    }

    private void Spawn(BossConfig config, LevelData level)
    {
        var template = config.BossPrefabContainer.Get();
        // The boss's own distance is read from the template, as he doesn't exist yet. With the
        // tower at 0 and a distance of 2 he starts at 10.4, beyond the picture's edge.
        var place = new Vector2(Tower.Node.Position.X + Edge + template.Get<BaseBoss>()!.SpawnDistanceBeforePlayer, WorldConstants.Road2PosY);
        Boss = _container.Spawn<BaseBoss>(template, level.Node, place);
        Boss.Init(config, Tower.Node, _shakeCameraService, BossHealth, BossHealth);
        Boss.OnDied += HoldFire;
        if (config.Minion is { } minion)
            Boss.SetCallbackForEnemiesSpawner((_, at, _) => SpawnMinion(minion, at), [minion]);
        World.Events.Add(config.World, "has its boss");
    }

    private SimpleEnemy? SpawnMinion(EnemyConfig kind, Vector2 at)
    {
        var place = new EnemySpawnPlace(_level!, StageIndex: 1, LevelShowNumber: 3, IsEnemyTowerActivated: false, DifficultId: 1);
        if (_enemyFactory.CreateSimple(place, [kind], 0, at.X, -1, static (_, _, _) => null) is not { } minion)
            return null;
        // The factory was given only the x, so the full position is set afterwards.
        minion.Node.Position = at;
        Minions.Add(minion);
        minion.OnDied += () => Minions.Remove(minion);
        return minion;
    }

    private void HoldFire()
    {
        _aims.Clear();
        Tower.Blocks.EndAttackFlow();
        Tower.Player.PlayerWeapon.PlayerAnimator.SetAttackBoolean(false);
    }

    /// <summary>
    /// Runs only through _attack, which Update leaves alone while Boss is null.
    /// </summary>
    private void Attack() => Boss!.AttackCheck(Tower.Blocks.List, Tower.Player);
}
