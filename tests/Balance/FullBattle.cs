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

namespace Zorvel.Balance;

/// <summary>Measures the heaviest battles there can be: six weapons that never pause, and as many enemies as may live.</summary>
public static class FullBattle
{
    private const float Endless = 1e9f;
    private const int Enemies = 100;
    private const int Frames = 300;

    private static readonly WeaponType[] Arsenal =
        [WeaponType.Saw, WeaponType.FlameThrower, WeaponType.Laser, WeaponType.MachineGun, WeaponType.PlasmaGun, WeaponType.Rocket];

    /// <summary>What a frame with six machine guns takes, again and again.</summary>
    /// <param name="moreBullets">Fired each frame besides those of the guns, which fire more than one.</param>
    /// <param name="isSeen">Each frame is drawn in a window.</param>
    public static IEnumerable<(double Milliseconds, long Bytes)> Measure(int rounds, int moreBullets = 0, bool isSeen = false)
    {
        using var game = Begin([.. Enumerable.Repeat(WeaponType.MachineGun, TowerBlocksService.PossibleBlocksCount)], isSeen);
        var guns = game.Runtime.Tower.Blocks.List.ConvertAll(static block => (MachineGunWeapon)block.CurrentWeapon!);
        guns.ForEach(static gun => gun.WeaponStats.AttackTime.AddModifier(new LevelModifier(Endless)));
        Fill(game);
        for (; rounds > 0; rounds--)
        {
            yield return Round(game, () =>
            {
                for (var bullet = 0; bullet < moreBullets; bullet++)
                    guns[^1].Bullets.BulletShootingMechanismData!.SpawnBullet(Vector2.Zero);
            });
        }
    }

    /// <summary>The same with six kinds of weapon that have all their buffs, while one booster follows the other.</summary>
    public static IEnumerable<(double Milliseconds, long Bytes)> MeasureArsenal(int rounds, bool isSeen = false)
    {
        using var game = Begin(Arsenal, isSeen);
        foreach (var buff in game.Get<ConfigAssets>().Buffs.Buffs)
            game.Get<BuffService>().AddBuff(new BuffInstance(buff, buff.MaxLvlIndex));
        Fill(game);
        var (boosters, running, turn) = (game.Get<IBoosterService>(), Task.CompletedTask, 0);
        for (; rounds > 0; rounds--)
        {
            yield return Round(game, () =>
            {
                if (running.IsCompleted)
                    running = boosters.ActivateBooster(Arsenal[turn++ % Arsenal.Length].ToBoosterID());
            });
        }
    }

    private static PlayedGame Begin(WeaponType[] kinds, bool isSeen)
    {
        var game = new PlayedGame();
        if (isSeen)
            game.OpenWindow();
        game.PlayUntil(game.IsIn<ZorvelGameLoopState>, 60);
        game.Get<EnemyStats>().DebugOverridenHealth = Endless;
        game.Runtime.Player.InitHealth(Endless);
        foreach (var kind in kinds)
        {
            game.Get<TowerBlocksService>().AddBlockClicked(0, BlockAttachPos.top, isDebug: false);
            var block = game.Runtime.Tower.Blocks.List[^1];
            block.InitHealth(Endless);
            game.Get<WeaponService>().CreateNewWeapon(block.BlockData, kind);
        }
        return game;
    }

    /// <summary>Opens fire and lets the crowd gather.</summary>
    private static void Fill(PlayedGame game)
    {
        game.Runtime.Tower.Blocks.OnGameStarted();
        game.Runtime.Tower.Blocks.StartAttackFlow();
        var enemies = game.Get<EnemiesController>();
        game.PlayUntil(() => enemies.EnemiesList.Count >= Enemies, 600, () => enemies.SpawnEnemy(0));
        game.Play(5);
    }

    private static (double Milliseconds, long Bytes) Round(PlayedGame game, Action eachFrame)
    {
        var (bytes, watch) = (GC.GetAllocatedBytesForCurrentThread(), Stopwatch.StartNew());
        for (var frame = 0; frame < Frames; frame++)
        {
            eachFrame();
            game.Frame();
        }
        return (watch.Elapsed.TotalMilliseconds / Frames, (GC.GetAllocatedBytesForCurrentThread() - bytes) / Frames);
    }
}
