/*
 * Holds the classic mode's section as plain public fields, which Json.NET reads and writes by
 * name. The initial values are what a new save gets, and also a stored text that lacks a field or
 * holds null there.
 */
using Zorvel.Data;

namespace Zorvel.Progress.Models;

/// <summary>How far the player has come in the classic mode.</summary>
public sealed class BattleModel : IModelProgress
{
    public bool IsMigration;
    public int PortalLevelIndex = -1;
    public int LevelIndex;
    public int MaxDeathLevelCount;
    public int LevelShowNumber = 1;
    public int TotalCoinsEarnedInLevel;
    public int MaxCoinsEarnedInLevel;
    public int ResourceSpawnSpeedLevel = 1;
    public List<StageRewardData> StageRewardData = [];
    public GeneralProgressData GeneralProgressData = new();
    public FuelData FuelData = new();
    public CheckpointData CheckpointData = new();
}
