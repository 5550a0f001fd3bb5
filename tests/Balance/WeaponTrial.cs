using Zorvel.Data;
using Zorvel.Gameplay.Combat;
using Zorvel.Gameplay.Enemies;
using Zorvel.Gameplay.Towers;
using Zorvel.Gameplay.Weapons;
using Zorvel.Modes.Classic;

namespace Zorvel.Balance;

/// <summary>Tells what a kind of weapon is worth: it takes the place of its like on a tower of saw, flamethrower and machine gun.</summary>
public static class WeaponTrial
{
    private const float Seconds = 90;

    /// <summary>From walkers that this tower mows down to such as overrun it.</summary>
    private static readonly float[] EnemyHealths = [500, 900, 1500];

    private static readonly WeaponType[] Usual = [WeaponType.Saw, WeaponType.FlameThrower, WeaponType.MachineGun];

    public static string Table(int players, int cores) => string.Join(
        Environment.NewLine,
        Enum.GetValues<WeaponType>().Except([WeaponType.None]).OrderBy(static kind => kind.ToDistanceType())
            .AsParallel().AsOrdered().WithDegreeOfParallelism(cores)
            .Select(kind => $"{kind,-13}" + string.Concat(EnemyHealths.Select(health => Cell(kind, health, players))))
            .Prepend("health taken by the kind / by the whole tower, against walkers of " + string.Join(", ", EnemyHealths)));

    private static string Cell(WeaponType kind, float enemyHealth, int players)
    {
        var battles = Enumerable.Range(0, players).Select(player => Fight(kind, enemyHealth, player)).ToList();
        return $"{battles.Average(static taken => taken.Own),10:F0} /{battles.Average(static taken => taken.All),7:F0}";
    }

    private static (float Own, float All) Fight(WeaponType kind, float enemyHealth, int player)
    {
        using var game = new PlayedGame();
        game.PlayUntil(game.IsIn<ZorvelGameLoopState>, 60);
        game.Get<EnemyStats>().DebugOverridenHealth = enemyHealth;
        Arm(game, [.. Usual.Select(usual => usual.ToDistanceType() == kind.ToDistanceType() ? kind : usual)]);
        var (finger, end, met) = (new Finger(game, player), game.World.Clock.Time + Seconds, new HashSet<Healthable>());
        var (own, all) = (0f, 0f);
        game.PlayUntil(() => game.World.Clock.Time > end || !game.IsIn<ZorvelGameLoopState>(), Seconds + 1, () =>
        {
            finger.Aim();
            foreach (var enemy in game.Runtime.CurrentEnemiesController.GetAllEnemiesList().Where(met.Add))
                Watch(enemy);
        });
        return (own, all);

        void Watch(Healthable enemy)
        {
            float health = enemy.HealthComponent.Health;
            enemy.DamageComponent.OnDamageTaken += hit =>
            {
                var taken = hit.IsForcedKill ? 0 : health - enemy.HealthComponent.Health;
                health = enemy.HealthComponent.Health;
                all += taken;
                own += KindOf(hit) == kind ? taken : 0;
            };
        }
    }

    /// <summary>The burst of a plasma ball is the one hit that names no weapon.</summary>
    private static WeaponType KindOf(DamageData hit) => hit switch
    {
        WeaponDamageData weapon => weapon.WeaponType,
        PlayerWeaponDamageData => WeaponType.None,
        _ => WeaponType.PlasmaGun,
    };

    private static void Arm(PlayedGame game, WeaponType[] kinds)
    {
        foreach (var (place, kind) in kinds.Index())
        {
            game.Get<TowerBlocksService>().AddBlockClicked(1, BlockAttachPos.top, isDebug: false);
            game.Get<WeaponService>().CreateNewWeapon(game.Runtime.Tower.Blocks.List[place].BlockData, kind);
        }
        game.Runtime.Tower.Blocks.OnGameStarted();
        game.Runtime.Tower.Blocks.StartAttackFlow();
    }
}
