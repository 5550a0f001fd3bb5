using Zorvel.Balance;

namespace Zorvel.Content.Tests.Modes;

public sealed class FullBattleTests
{
    [Fact]
    public void The_largest_battle_leaves_little_garbage()
    {
        using var battle = new FullBattle(FullBattle.MostEnemies);

        Assert.InRange(Enumerable.Range(0, 3).Min(_ => battle.Measure(200).Bytes), 0, 2000);
    }
}
