using System.Diagnostics;
using Zorvel.Gameplay.Enemies;
using Zorvel.Gameplay.Stats;
using Zorvel.Gameplay.Towers;
using Zorvel.Gameplay.Weapons;
using Zorvel.Modes.Classic;

namespace Zorvel.Balance;

/// <summary>Measures the heaviest battle there can be: six machine guns that never pause, and as many enemies as may live.</summary>
internal static class FullBattle
{
    private const float Endless = 1e9f;
    private const int Enemies = 100;
    private const int Frames = 300;

    public static void Measure(int rounds)
    {
        using var game = new PlayedGame();
        game.PlayUntil(game.IsIn<ZorvelGameLoopState>, 60);
        var enemies = game.Get<EnemiesController>();
        game.Get<EnemyStats>().DebugOverridenHealth = Endless;
        Arm(game);
        game.PlayUntil(() => enemies.EnemiesList.Count >= Enemies, 600, () => enemies.SpawnEnemy(0));
        game.Play(5);
        for (var round = 1; round <= rounds; round++)
        {
            var (bytes, watch) = (GC.GetAllocatedBytesForCurrentThread(), Stopwatch.StartNew());
            game.Play(Frames * Clock.FrameLength);
            bytes = GC.GetAllocatedBytesForCurrentThread() - bytes;
            Console.WriteLine($"{enemies.EnemiesList.Count} enemies: {watch.Elapsed.TotalMilliseconds / Frames:F2} ms and {bytes / Frames} bytes a frame");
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
