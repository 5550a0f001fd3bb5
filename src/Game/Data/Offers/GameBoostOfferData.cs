using Newtonsoft.Json;

namespace Zorvel.Data;

/// <summary>Whether the game-speed boost is bought and running.</summary>
public sealed class GameBoostOfferData
{
    public bool IsMigration;
    public bool IsBought;
    public bool IsBoostEnable;
    public int CurrentBoostStep = -1;
    public TimeSpan PassedTime;

    /// <summary>The trial is over, and the popup that follows it has not come yet.</summary>
    [JsonProperty(DefaultValueHandling = DefaultValueHandling.Ignore)] public bool IsPopupOwed;
}
