namespace Zorvel.Ui.Flights;

/// <summary>What flies to a counter, and how.</summary>
public enum CoinType
{
    classic = 0,
    mini = 1,
    afterLevelLose = 2,
    hard = 3,
    afterLevelWin = 4,
    xpCoin = 5,
    hardShop = 6,
    bossKey = 7,
    energyAfterCheckpoint = 8,
    tickets = 9,
}
