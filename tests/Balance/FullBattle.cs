using System.Diagnostics;
using Zorvel.Gameplay.Enemies;
using Zorvel.Gameplay.Stats;
using Zorvel.Gameplay.Towers;
using Zorvel.Gameplay.Weapons;
using Zorvel.Modes.Classic;

namespace Zorvel.Balance;

/// <summary>The heaviest battle there can be: the hero, six machine guns that never pause, and enemies that never die.</summary>
public sealed class FullBattle : IDisposable
{
    /// <summary>As many as the game itself lets live at a time.</summary>
    public const int MostEnemies = 100;

    private const float Endless = 1e9f;

    private readonly PlayedGame _game;

    /// <param name="enemies">More than the most are fed past the game's limit.</param>
    /// <param name="isSeen">Draws what is measured in a window.</param>
    public FullBattle(int enemies, bool isSeen = false)
    {
        _game = new PlayedGame(isSeen);
        _game.PlayUntil(_game.IsIn<ZorvelGameLoopState>, 60);
        _game.Get<EnemyStats>().DebugOverridenHealth = Endless;
        Arm();
        Feed(_game.Get<EnemiesController>(), enemies);
        _game.Play(5);
    }

    public Window? Window => _game.Window;

    public FrameCost Measure(int frames)
    {
        var times = new List<double>(frames);
        var bytes = GC.GetAllocatedBytesForCurrentThread();
        for (var i = 0; i < frames; i++)
        {
            var start = Stopwatch.GetTimestamp();
            _game.Show();
            times.Add(Stopwatch.GetElapsedTime(start).TotalMilliseconds);
        }
        bytes = GC.GetAllocatedBytesForCurrentThread() - bytes;
        times.Sort();
        return new FrameCost(times[frames / 2], times[frames * 95 / 100], bytes / frames);
    }

    private void Feed(EnemiesController controller, int enemies)
    {
        var living = controller.EnemiesList;
        List<SimpleEnemy> held = [];
        while (held.Count < enemies)
        {
            living.Clear();
            var wanted = Math.Min(MostEnemies, enemies - held.Count);
            _game.PlayUntil(() => living.Count >= wanted, 600, () => controller.SpawnEnemy(0));
            held.AddRange(living);
        }
        living.Clear();
        living.AddRange(held);
    }

    private void Arm()
    {
        _game.Runtime.Player.InitHealth(Endless);
        var (blocks, weapons) = (_game.Get<TowerBlocksService>(), _game.Get<WeaponService>());
        for (var i = 0; i < TowerBlocksService.PossibleBlocksCount; i++)
        {
            blocks.AddBlockClicked(0, BlockAttachPos.top, isDebug: false);
            var block = _game.Runtime.Tower.Blocks.List[i];
            block.InitHealth(Endless);
            weapons.CreateNewWeapon(block.BlockData, WeaponType.MachineGun);
            block.CurrentWeapon!.WeaponStats.AttackTime.AddModifier(new LevelModifier(Endless));
        }
        _game.Runtime.Tower.Blocks.OnGameStarted();
        _game.Runtime.Tower.Blocks.StartAttackFlow();
    }

    public void Dispose() => _game.Dispose();
}
