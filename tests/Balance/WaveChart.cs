using Zorvel.Data;
using Zorvel.Gameplay.Enemies;

namespace Zorvel.Balance;

/// <summary>Shows the rhythm of a level's fights: who comes when.</summary>
internal sealed class WaveChart : IDisposable
{
    private const float Deadly = 1e9f;
    private const float SecondsOfLife = 4;
    private const float SecondsOfSiege = 12;
    private const float Patience = 300;

    private readonly TrialGame _game = new();
    private readonly Dictionary<SimpleEnemy, float> _comings = [];
    private float _start;

    private WaveChart(int level)
    {
        ArmedTower.Begin(_game, level, [WeaponType.Saw, WeaponType.FlameThrower, WeaponType.MachineGun]);
        ArmedTower.MakeLasting(_game);
    }

    private EnemiesController Enemies => _game.Get<EnemiesController>();

    private float Now => _game.World.Clock.Time - _start;

    /// <returns>For each kind of each stage how many came in every second.</returns>
    public static string Of(int level)
    {
        using var chart = new WaveChart(level);
        var stages = Enumerable.Range(1, chart._game.Level.EnemyTowers.Count);
        return string.Join(Environment.NewLine, stages.Select(stage => $"level {level}, stage {stage}, {chart.PlayStage()}"));
    }

    public void Dispose() => _game.Dispose();

    private string PlayStage()
    {
        _comings.Clear();
        _start = _game.World.Clock.Time;
        var nest = Enemies.CurrentTower;
        _game.PlayUntil(() => nest.IsActivated, Patience, Watch);
        var arrival = Now;
        _game.PlayUntil(() => Now > arrival + SecondsOfSiege, Patience, Watch);
        nest.ForceKill();
        var kinds = _comings.GroupBy(static coming => coming.Key.EnemyConfig.Name, static coming => (int)coming.Value);
        return $"nest after {arrival:F0} s{Environment.NewLine}"
            + string.Concat(kinds.Select(static kind => $"{kind.Key,-12}{Row([.. kind])}{Environment.NewLine}"));
    }

    private static string Row(List<int> seconds) => string.Concat(
        Enumerable.Range(0, seconds.Max() + 1).Select(second => seconds.Count(coming => coming == second) is var count and > 0 ? $"{count}" : "."));

    /// <summary>Notes who is new, and fells whoever a good tower would have felled by now.</summary>
    private void Watch()
    {
        foreach (var enemy in Enemies.EnemiesList.ToList())
        {
            if (!_comings.TryAdd(enemy, Now) && Now - _comings[enemy] > SecondsOfLife)
                enemy.TakeDamage(new DamageData(Deadly, DamageType.None));
        }
    }
}
