using Zorvel.Data;

namespace Zorvel.Meta.Profile;

/// <summary>How the sources of experience differ.</summary>
internal static class PlaceTypeExtensions
{
    public static bool IsClassicBattle(this PlaceType place) => place is PlaceType.Level or (>= PlaceType.Stage_1 and <= PlaceType.Stage_5);

    public static bool IsBattle(this PlaceType place) => place.IsClassicBattle() || place == PlaceType.Boss;

    /// <summary>The player is busy with something that a popup would break into.</summary>
    public static bool DefersLevelUp(this PlaceType place) => place.IsBattle() || place is PlaceType.Daily or PlaceType.Portal;
}
