using System.Diagnostics;
using System.Numerics;
using Zorvel.Config;
using Zorvel.Data;
using Zorvel.Gameplay.Abilities.Boosters;
using Zorvel.Gameplay.Abilities.Buffs;
using Zorvel.Gameplay.Enemies;
using Zorvel.Gameplay.Stats;
using Zorvel.Gameplay.Towers;
using Zorvel.Gameplay.Weapons;
using Zorvel.Modes.Classic;
using Zorvel.Ui.PreLevel;

namespace Zorvel.Balance;

/// <summary>The fullest battles there can be: six weapons against a hundred enemies, and nobody dies of damage.</summary>
public static class FullBattle
{
    /// <summary>In these the pools fill and the code is compiled at its best.</summary>
    public const int WarmRounds = 4;

    /// <summary>A minute, in which every booster comes several times. They differ by their boosters and by how many enemies die.</summary>
    public const int ArsenalRounds = 12;

    private const float Endless = 1e9f;
    private const int Enemies = 100;
    private const int LastLevel = 55;
    private const float Patience = 60;
    private const int UnseenFrames = 300;

    /// <summary>Fewer, as a driver without a graphics card draws slowly on a busy machine.</summary>
    private const int SeenFrames = 60;

    /// <summary>Two towers of six different weapons, which have every kind between them.</summary>
    public static readonly IReadOnlyList<WeaponType[]> Arsenals =
    [
        [WeaponType.Saw, WeaponType.FlameThrower, WeaponType.MachineGun, WeaponType.Laser, WeaponType.PlasmaGun, WeaponType.Rocket],
        [WeaponType.Shocker, WeaponType.CryoFlame, WeaponType.Boomerang, WeaponType.MachineGun, WeaponType.PlasmaGun, WeaponType.Rocket],
    ];

    /// <summary>What a frame costs, round by round, with six machine guns that never reload.</summary>
    /// <param name="moreBullets">In each frame, beyond those of the guns.</param>
    public static IEnumerable<Round> Measure(int rounds, int moreBullets = 0, bool isSeen = false) =>
        Measure(rounds, isSeen, Enumerable.Repeat(WeaponType.MachineGun, TowerBlocksService.PossibleBlocksCount), game => FireForEver(game, moreBullets));

    /// <summary>The same with every buff at its highest level, and the weapons' boosters following each other without a pause.</summary>
    public static IEnumerable<Round> Measure(int rounds, WeaponType[] arsenal, bool isSeen = false) =>
        Measure(rounds, isSeen, arsenal, game => BuffAndBoost(game, arsenal));

    /// <summary>Bytes a frame, once it is warm.</summary>
    public static long Garbage(IEnumerable<Round> rounds) => (long)rounds.Skip(WarmRounds).Average(static round => round.Bytes);

    /// <param name="prepare">Gives what is done before each frame.</param>
    private static IEnumerable<Round> Measure(
        int rounds, bool isSeen, IEnumerable<WeaponType> weapons, Func<TrialGame, Action> prepare)
    {
        using var game = new TrialGame();
        if (isSeen)
            game.OpenWindow();
        GoToLastWorld(game);
        game.Get<EnemyStats>().DebugOverridenHealth = Endless;
        Arm(game, weapons);
        var beforeFrame = prepare(game);
        FillRoad(game);
        game.Play(5);
        var frames = isSeen ? SeenFrames : UnseenFrames;
        for (; rounds > 0; rounds--)
        {
            FillRoad(game);
            var (processor, bytes, watch) = (Environment.CpuUsage.TotalTime, GC.GetAllocatedBytesForCurrentThread(), Stopwatch.StartNew());
            for (var frame = 0; frame < frames; frame++)
            {
                beforeFrame();
                game.Frame();
            }
            if (!game.IsIn<ZorvelGameLoopState>())
                throw new InvalidOperationException("The battle has ended before its last round.");
            yield return new Round(
                watch.Elapsed.TotalMilliseconds / frames,
                (Environment.CpuUsage.TotalTime - processor).TotalMilliseconds / frames,
                (GC.GetAllocatedBytesForCurrentThread() - bytes) / frames);
        }
    }

    /// <summary>It has the largest drawings.</summary>
    private static void GoToLastWorld(TrialGame game)
    {
        var popups = new Popups(game);
        game.PlayUntil(game.IsIn<ZorvelGameLoopState>, Patience);
        game.SkipTo(LastLevel);
        game.PlayUntil(game.IsIn<ZorvelPreLevelState>, Patience, popups.Close);
        new HomeScreen(game, popups).StartBattle();
        game.PlayUntil(game.IsIn<ZorvelGameLoopState>, Patience);
    }

    private static void FillRoad(TrialGame game)
    {
        var enemies = game.Get<EnemiesController>();
        game.PlayUntil(() => enemies.EnemiesList.Count >= Enemies, 600, () => enemies.SpawnEnemy(0));
    }

    private static void Arm(TrialGame game, IEnumerable<WeaponType> weapons)
    {
        game.Level.Player.InitHealth(Endless);
        foreach (var weapon in weapons)
        {
            game.Get<TowerBlocksService>().AddBlockClicked(0, BlockAttachPos.top, isDebug: false);
            var block = game.Level.Tower.Blocks.List[^1];
            block.InitHealth(Endless);
            game.Get<WeaponService>().CreateNewWeapon(block, weapon);
        }
        BlockCustomizationService.ClosePanelsOf(game.Level.Tower);
        game.Level.Tower.Blocks.OnGameStarted();
        game.Level.Tower.Blocks.StartAttackFlow();
    }

    private static Action FireForEver(TrialGame game, int moreBullets)
    {
        var blocks = game.Level.Tower.Blocks.List;
        foreach (var block in blocks)
            block.CurrentWeapon!.WeaponStats.AttackTime.AddModifier(new LevelModifier(Endless));
        var gun = (MachineGunWeapon)blocks[^1].CurrentWeapon!;
        return () =>
        {
            for (var bullet = 0; bullet < moreBullets; bullet++)
                gun.Bullets.BulletShootingMechanismData!.SpawnBullet(Vector2.Zero);
        };
    }

    private static Action BuffAndBoost(TrialGame game, WeaponType[] arsenal)
    {
        foreach (var buff in game.Get<ConfigAssets>().Buffs.Buffs.Where(buff => arsenal.Contains(buff.WeaponType)))
            game.Get<IBuffService>().AddBuff(new BuffInstance(buff, buff.MaxLvlIndex));

        // Those whom the ice kills are replaced between the rounds.
        game.Get<EnemiesController>().PauseSpawn();
        var (boosters, running, turn) = (game.Get<IBoosterService>(), Task.CompletedTask, 0);
        return () =>
        {
            if (running.IsCompleted)
                running = boosters.ActivateBooster(arsenal[turn++ % arsenal.Length].ToBoosterID());
        };
    }

    /// <summary>The cost of one frame of a round.</summary>
    /// <param name="ProcessorMilliseconds">Of all threads together; a busy machine changes it far less than the time that passes.</param>
    public readonly record struct Round(double Milliseconds, double ProcessorMilliseconds, long Bytes);
}
