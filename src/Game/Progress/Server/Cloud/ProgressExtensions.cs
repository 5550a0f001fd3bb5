namespace Zorvel.Progress.Server;

/// <summary>Where the server keeps each section. The slips of the pen are in the players' stored data and must stay.</summary>
public static class ProgressExtensions
{
    private static readonly Dictionary<ProgressType, (string Collection, string Key)> Places = new()
    {
        [ProgressType.Shop] = ("shop_collcetion", "shop_key"),
        [ProgressType.Hero] = ("hero_collcetion", "hero_key"),
        [ProgressType.Battle] = ("battle_collcetion", "battle_key"),
        [ProgressType.Weapon] = ("weapon_collcetion", "weapon_key"),
        [ProgressType.Boss] = ("boss_collcetion", "boos_key"),
        [ProgressType.Currency] = ("currency_collcetion", "currency_key"),
        [ProgressType.Buffs] = ("buffs_collcetion", "buffs_key"),
        [ProgressType.Blocks] = ("blocks_collcetion", "blocks_key"),
        [ProgressType.Tutorial] = ("tutorial_collcetion", "tutorial_key"),
        [ProgressType.DailyQuest] = ("daily_quest_collection", "daily_quest_key"),
        [ProgressType.Common] = ("common_collection", "common_key"),
    };

    public static IReadOnlyCollection<ProgressType> Sections => Places.Keys;

    public static string GetCollection(this ProgressType progressType) => PlaceOf(progressType).Collection;

    public static string GetKey(this ProgressType progressType) => PlaceOf(progressType).Key;

    /// <summary>Where the device may keep a version that a write must match.</summary>
    public static string GetObjectVersionKey(this ProgressType progressType) =>
        progressType.GetCollection()[..^"collection".Length] + "object_version";

    public static ProgressType GetProgressType(string collection) =>
        Sections.FirstOrDefault(section => section.GetCollection() == collection) is var found and not ProgressType.None
            ? found
            : throw new ArgumentOutOfRangeException(nameof(collection), collection, null);

    private static (string Collection, string Key) PlaceOf(ProgressType progressType) =>
        Places.TryGetValue(progressType, out var place) ? place : throw new ArgumentOutOfRangeException(nameof(progressType), progressType, null);
}
