using Newtonsoft.Json;

namespace Zorvel.Data;

/// <summary>Where the player stands in the daily offer.</summary>
public sealed class DailyOfferData
{
    public int CurrentStep;
    public bool isBoughtToday;
    public DateTime RollbackDate;
    [JsonConverter(typeof(DayConverter))] public DateTime StartDate = World.CurrentOrNone?.Clock.Today ?? default;
    public List<WeaponType> YesterdayClaimedWeaponTypes = [];
}
