namespace Zorvel.Data;

/// <summary>One daily quest with its reward; also saved while it is the player's.</summary>
public sealed class DailyQuestData
{
    public int DayNumber;
    public int GoalCount;
    public int RewardCount;
    public string Localization = "";
    public CurrencyType CurrencyType;
    public DailyQuestGoalType DailyQuestGoalType;

    public DailyQuestData Copy() => (DailyQuestData)MemberwiseClone();
}
