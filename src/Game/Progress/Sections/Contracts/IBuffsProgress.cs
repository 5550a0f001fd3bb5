using Zorvel.Data;
using Zorvel.Progress.Models;

namespace Zorvel.Progress;

/// <summary>The saved weapon buffs.</summary>
public interface IBuffsProgress : IPersistent
{
    BuffsModel Model { get; }
    void ClearBuffs(GameMode gameMode);
}
