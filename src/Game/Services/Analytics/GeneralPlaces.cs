namespace Zorvel.Services.Analytics;

/// <summary>Where several currencies come from at once.</summary>
public static class GeneralPlaces
{
    public const string ChestReward = "chest_reward";
}
