using Zorvel.Config;
using Zorvel.Data;
using Zorvel.Gameplay.Abilities.Boosters;
using Zorvel.Gameplay.Abilities.Buffs;
using Zorvel.Gameplay.Enemies;
using Zorvel.Gameplay.Level;
using Zorvel.Modes.Classic;

namespace Zorvel.Balance;

/// <summary>Tells what a tower of three blocks is worth: for how many seconds it stands a flood of one kind of enemy that never stops rising.</summary>
public static class WeaponTrial
{
    private const int Level = 3;
    private const float LongestTrial = 600;
    private const int MiddleLevel = 1;

    /// <summary>The health that comes in a second grows by this each second.</summary>
    private const float Rise = 40;

    /// <summary>Walkers, giants, flyers and shooters; all of them come in the level.</summary>
    private static readonly string[] Floods = ["plain", "brute", "balloon", "paperboy"];

    private static readonly WeaponType[] Usual = [WeaponType.Saw, WeaponType.FlameThrower, WeaponType.MachineGun];

    /// <summary>Each kind takes the place of its like on the usual tower, and so does an empty block.</summary>
    /// <param name="kinds">All, if it names none.</param>
    public static string Kinds(int players, int cores, IReadOnlyList<WeaponType> kinds) => Table(
        from usual in Usual
        from kind in AllOr(kinds).Append(WeaponType.None)
        where kind == WeaponType.None ? kinds.Count == 0 : kind.ToDistanceType() == usual.ToDistanceType()
        select new Trial(With(kind, usual)),
        players, cores);

    /// <summary>The usual weapons in every order.</summary>
    public static string Orders(int players, int cores) => Table(
        from bottom in Usual
        from middle in Usual.Except([bottom])
        select new Trial([bottom, middle, Usual.Except([bottom, middle]).Single()]),
        players, cores);

    /// <summary>Each buff at its middle level, below its kind without one. All energy goes to the kind's own booster, since some buffs better that.</summary>
    /// <param name="kinds">All, if it names none.</param>
    public static string Buffs(int players, int cores, IReadOnlyList<WeaponType> kinds)
    {
        using var game = new TrialGame();
        game.PlayUntil(game.IsIn<ZorvelGameLoopState>, LongestTrial);
        return Table(
            from kind in AllOr(kinds)
            from buff in BuffsOf(game).Where(buff => buff.WeaponType == kind).Prepend(null)
            select new Trial(With(kind)) { Name = $"{kind} {buff?.BuffType}", BuffId = buff?.ID, OnlyBooster = kind.ToBoosterID() },
            players, cores);
    }

    /// <summary>The booster of each kind, as often as there is energy for it, below its tower without boosters.</summary>
    /// <param name="kinds">All, if it names none.</param>
    public static string Boosters(int players, int cores, IReadOnlyList<WeaponType> kinds) => Table(
        from kind in AllOr(kinds)
        from booster in new[] { BoosterType.None, kind.ToBoosterID() }
        select new Trial(With(kind)) { Name = $"{kind} {booster}", OnlyBooster = booster },
        players, cores);

    private static IReadOnlyList<BuffConfig> BuffsOf(TrialGame game) => game.Get<ConfigAssets>().Buffs.Buffs;

    private static IReadOnlyList<WeaponType> AllOr(IReadOnlyList<WeaponType> kinds) => kinds.Count > 0 ? kinds : WeaponTypes.All;

    private static WeaponType[] With(WeaponType kind) => With(kind, Usual.Single(usual => usual.ToDistanceType() == kind.ToDistanceType()));

    private static WeaponType[] With(WeaponType kind, WeaponType inPlaceOf) => [.. Usual.Select(usual => usual == inPlaceOf ? kind : usual)];

    private static string Table(IEnumerable<Trial> trials, int players, int cores) => string.Join(
        Environment.NewLine,
        trials.AsParallel().AsOrdered().WithDegreeOfParallelism(cores)
            .Select(trial => Line(trial.Name, Floods.Select(flood => $"{Enumerable.Range(0, players).Average(player => Stand(trial, flood, player)):F0}")))
            .Prepend(Line("seconds stood; from the bottom", Floods)));

    private static string Line(string head, IEnumerable<string> cells) => $"{head,-36}" + string.Concat(cells.Select(static cell => $"{cell,10}"));

    private static float Stand(Trial trial, string flood, int player)
    {
        using var game = new TrialGame(player + 1);
        ArmedTower.Begin(game, Level, trial.Tower);
        if (trial.BuffId is { } id)
            game.Get<IBuffService>().AddBuff(new(BuffsOf(game).Single(buff => buff.ID == id), MiddleLevel));
        var (enemies, finger, thumb) = (game.Get<EnemiesController>(), new Finger(game, player), new Thumb(game, player) { OnlyBooster = trial.OnlyBooster });
        var (index, kind) = game.Level.LevelConfig.SimpleEnemiesList.Index().Single(enemy => enemy.Item.Name == flood);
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

    /// <param name="Tower">From the bottom.</param>
    private sealed record Trial(WeaponType[] Tower)
    {
        public string Name { get; init; } = string.Join(' ', Tower);

        public string? BuffId { get; init; }

        /// <summary>All of them if it names none.</summary>
        public BoosterType? OnlyBooster { get; init; }
    }
}
