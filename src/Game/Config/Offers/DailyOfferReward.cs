using Zorvel.Data;

namespace Zorvel.Config;

/// <summary>What one step of the daily offer gives.</summary>
public sealed class DailyOfferReward
{
    public int Level;
    public int Gears;
    public int ChipsCount;
    public List<int> Chips = [];
    public List<WeaponLevelingDetailsRewardRandom> RandomChips = [];
}
