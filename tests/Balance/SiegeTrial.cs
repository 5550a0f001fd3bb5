using Zorvel.Data;
using Zorvel.Gameplay.Enemies;
using Zorvel.Gameplay.Level;

namespace Zorvel.Balance;

/// <summary>Tells how long a nest stands against the hero and a single weapon, while its crowd comes as in any battle.</summary>
public static class SiegeTrial
{
    private const float Patience = 300;

    /// <summary>Only their first nests are met with a single weapon.</summary>
    private static readonly int[] Levels = [1, 2, 3];

    /// <summary>Seconds from when the tower begins to brake until the nest falls.</summary>
    public static string Kinds(int players, int cores) => string.Join(
        Environment.NewLine,
        WeaponTypes.All.AsParallel().AsOrdered().WithDegreeOfParallelism(cores)
            .Select(kind => Line($"{kind}", Levels.Select(level => $"{Enumerable.Range(0, players).Average(player => Besiege(kind, level, player)):F1}")))
            .Prepend(Line("seconds before a nest", Levels.Select(static level => $"level {level}"))));

    private static string Line(string head, IEnumerable<string> cells) => $"{head,-24}" + string.Concat(cells.Select(static cell => $"{cell,10}"));

    private static float Besiege(WeaponType kind, int level, int player)
    {
        using var game = new TrialGame(player + 1);
        ArmedTower.Begin(game, level, [kind]);
        ArmedTower.MakeLasting(game);
        game.Get<LevelProgressService>().ForceInvokePassesDistance();
        var nest = game.Get<EnemiesController>().CurrentTower;
        game.PlayUntil(() => game.Level.Player.PlayerWeapon.BigTargetOnScene, Patience);
        var start = game.World.Clock.Time;
        game.PlayUntil(() => !nest.HealthComponent.IsAlive, Patience);
        return game.World.Clock.Time - start;
    }
}
