using Zorvel.Data;
using Zorvel.Gameplay.Enemies;
using Zorvel.Gameplay.Level;
using Zorvel.Gameplay.Towers;
using Zorvel.Gameplay.Weapons;
using Zorvel.Modes.Classic;

namespace Zorvel.Balance;

/// <summary>Tells what a tower of three blocks is worth: for how many seconds it stands a flood of one kind of enemy that never stops rising.</summary>
public static class WeaponTrial
{
    private const int Level = 3;
    private const float LongestTrial = 600;

    /// <summary>The health that comes in a second grows by this each second.</summary>
    private const float Rise = 25;

    /// <summary>Walkers, giants, flyers and shooters; all of them come in the level.</summary>
    private static readonly string[] Floods = ["plain", "brute", "balloon", "paperboy"];

    private static readonly WeaponType[] Usual = [WeaponType.Saw, WeaponType.FlameThrower, WeaponType.MachineGun];

    /// <summary>Each kind takes the place of its like on the usual tower, and so does an empty block.</summary>
    public static string Kinds(int players, int cores) => Table(
        from usual in Usual
        from kind in Enum.GetValues<WeaponType>()
        where kind == WeaponType.None || kind.ToDistanceType() == usual.ToDistanceType()
        select Usual.Select(other => other == usual ? kind : other).ToArray(),
        players, cores);

    /// <summary>The usual weapons in every order.</summary>
    public static string Orders(int players, int cores) => Table(
        from bottom in Usual
        from middle in Usual.Except([bottom])
        select new[] { bottom, middle, Usual.Except([bottom, middle]).Single() },
        players, cores);

    private static string Table(IEnumerable<WeaponType[]> towers, int players, int cores) => string.Join(
        Environment.NewLine,
        towers.AsParallel().AsOrdered().WithDegreeOfParallelism(cores)
            .Select(tower => Line(string.Join(' ', tower), Floods.Select(flood => $"{Enumerable.Range(0, players).Average(player => Stand(tower, flood, player)):F0}")))
            .Prepend(Line("seconds stood; from the bottom", Floods)));

    private static string Line(string head, IEnumerable<string> cells) => $"{head,-36}" + string.Concat(cells.Select(static cell => $"{cell,10}"));

    private static float Stand(WeaponType[] tower, string flood, int player)
    {
        using var game = new PlayedGame(player + 1);
        Begin(game, tower);
        var (enemies, finger, thumb) = (game.Get<EnemiesController>(), new Finger(game, player), new Thumb(game, player));
        var (index, kind) = game.Runtime.LevelConfig.SimpleEnemiesList.Index().Single(enemy => enemy.Item.Name == flood);
        var (start, come) = (game.World.Clock.Time, 0);
        enemies.PauseSpawn();
        game.Get<LevelProgressService>().PauseProgress();
        game.PlayUntil(() => !game.IsIn<ZorvelGameLoopState>(), LongestTrial, () =>
        {
            finger.Aim();
            thumb.TryBoost();
            for (; come * kind.EnemyParameters.BaseHealth < Rise * MathF.Pow(game.World.Clock.Time - start, 2) / 2; come++)
                enemies.SpawnEnemy(index);
        });
        return game.World.Clock.Time - start;
    }

    private static void Begin(PlayedGame game, WeaponType[] tower)
    {
        var popups = new Popups(game);
        game.PlayUntil(game.IsIn<ZorvelGameLoopState>, LongestTrial);
        game.SkipTo(Level);
        game.PlayUntil(game.IsIn<ZorvelPreLevelState>, LongestTrial, popups.Close);
        foreach (var (place, kind) in tower.Index())
        {
            game.Get<TowerBlocksService>().AddBlockClicked(1, BlockAttachPos.top, isDebug: false);
            if (kind != WeaponType.None)
                game.Get<WeaponService>().CreateNewWeapon(game.Runtime.Tower.Blocks.List[place].BlockData, kind);
        }
        new HomeScreen(game, popups).StartBattle();
        game.PlayUntil(game.IsIn<ZorvelGameLoopState>, LongestTrial);
    }
}
