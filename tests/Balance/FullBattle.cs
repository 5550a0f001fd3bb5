using System.Diagnostics;
using System.Numerics;
using Zorvel.Data;
using Zorvel.Gameplay.Enemies;
using Zorvel.Gameplay.Stats;
using Zorvel.Gameplay.Towers;
using Zorvel.Gameplay.Weapons;
using Zorvel.Modes.Classic;

namespace Zorvel.Balance;

/// <summary>Measures the heaviest battle there can be: six machine guns that never pause, and as many enemies as may live.</summary>
public static class FullBattle
{
    private const float Endless = 1e9f;
    private const int Enemies = 100;
    private const int Frames = 300;

    /// <summary>What a frame takes, again and again.</summary>
    /// <param name="moreBullets">Fired each frame besides those of the guns, which fire more than one.</param>
    /// <param name="isSeen">Each frame is drawn in a window.</param>
    public static IEnumerable<(double Milliseconds, long Bytes)> Measure(int rounds, int moreBullets = 0, bool isSeen = false)
    {
        using var game = new PlayedGame();
        if (isSeen)
            game.OpenWindow();
        game.PlayUntil(game.IsIn<ZorvelGameLoopState>, 60);
        var enemies = game.Get<EnemiesController>();
        game.Get<EnemyStats>().DebugOverridenHealth = Endless;
        Arm(game);
        game.PlayUntil(() => enemies.EnemiesList.Count >= Enemies, 600, () => enemies.SpawnEnemy(0));
        game.Play(5);
        var gun = ((MachineGunWeapon)game.Runtime.Tower.Blocks.List[^1].CurrentWeapon!).Bullets.BulletShootingMechanismData!;
        for (; rounds > 0; rounds--)
        {
            var (bytes, watch) = (GC.GetAllocatedBytesForCurrentThread(), Stopwatch.StartNew());
            for (var frame = 0; frame < Frames; frame++)
            {
                for (var bullet = 0; bullet < moreBullets; bullet++)
                    gun.SpawnBullet(Vector2.Zero);
                game.Frame();
            }
            yield return (watch.Elapsed.TotalMilliseconds / Frames, (GC.GetAllocatedBytesForCurrentThread() - bytes) / Frames);
        }
    }

    private static void Arm(PlayedGame game)
    {
        game.Runtime.Player.InitHealth(Endless);
        var (blocks, weapons) = (game.Get<TowerBlocksService>(), game.Get<WeaponService>());
        for (var i = 0; i < TowerBlocksService.PossibleBlocksCount; i++)
        {
            blocks.AddBlockClicked(0, BlockAttachPos.top, isDebug: false);
            var block = game.Runtime.Tower.Blocks.List[i];
            block.InitHealth(Endless);
            weapons.CreateNewWeapon(block.BlockData, WeaponType.MachineGun);
            block.CurrentWeapon!.WeaponStats.AttackTime.AddModifier(new LevelModifier(Endless));
        }
        game.Runtime.Tower.Blocks.OnGameStarted();
        game.Runtime.Tower.Blocks.StartAttackFlow();
    }
}
