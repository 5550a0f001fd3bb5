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

/// <summary>What a daily quest asks for.</summary>
public enum DailyQuestGoalType
{
    None = 0,
    AdsReward = 1,
    Enemy = 2,
    SpawnPoint = 3,
    Gold = 4,
    Level = 5,
    Energy = 6,
    Grenade = 7,
    CloseWeaponBooster = 8,
    MediumWeaponBooster = 9,
    FarWeaponBooster = 10,
}
