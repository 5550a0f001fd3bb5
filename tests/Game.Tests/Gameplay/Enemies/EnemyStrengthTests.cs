using Zorvel.Config;
using Zorvel.Data;

namespace Zorvel.Tests.Gameplay;

public class EnemyStrengthTests
{
    private static readonly EnemyEvoCoefsConfig Growth = new()
    {
        HealthUpCoef = 1.1f, ChangeHealthFormulaLevel = 10,
        HealthChangeCoef =
        [
            new() { changeHealthCoefLevel = 10, multiplierCoef = 0.05f, magicCoef = 1 },
            new() { changeHealthCoefLevel = 20, multiplierCoef = 0.1f, magicCoef = 0.5f },
        ],
        AttackUpCoef = 1.5f, LockAttackLevel = 3, ChangeAttackFormulaLevel = 10,
    };

    private static readonly BaseEnemyParameters Kind = new() { BaseHealth = 100, BaseAttack = 8, HighestSpeedLimit = 4 };

    [Theory]
    [InlineData(1, 100)]
    [InlineData(10, 235.79f)]
    [InlineData(15, 294.74f)]
    [InlineData(25, 432.78f)]
    public void Health_grows_by_levels_then_by_the_segments_of_the_table(int level, float expected) =>
        Assert.Equal(expected, Kind.Health(level, Growth), 0.01f);

    [Theory]
    [InlineData(1, 8)]
    [InlineData(3, 18)]
    [InlineData(30, 18)]
    public void Attack_stays_from_its_last_level_on(int level, float expected) =>
        Assert.Equal(expected, Kind.AttackPower(level, Growth));

    [Theory]
    [InlineData(0, 1, 1.5f)]
    [InlineData(2, 1, 3.5f)]
    [InlineData(2, 11, 4)]
    public void Enemies_get_faster_up_to_the_limit_of_their_kind(int stage, int level, float expected) =>
        Assert.Equal(expected, Kind.SpeedLimit(stage, level));
}
