using Zorvel.Data;

namespace Zorvel.Progress.Models;

/// <summary>The chosen and the waiting weapon buffs in each mode.</summary>
public sealed class BuffsModel : IModelProgress
{
    public bool IsMigration;
    public BuffLevelData BuffClassic = new();
    public BuffLevelData BuffBoss = new();

    public BuffLevelData CurrentBuffLevelData(GameMode gameMode) => gameMode.Choose(BuffClassic, BuffBoss);
}
