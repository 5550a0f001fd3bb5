/*
 * Turns reward JSON into the matching RewardBase subclass. ReadJson loads the whole object, Create
 * picks the class from its member names, and Populate then fills that instance from a second pass
 * over the same members.
 */
using Newtonsoft.Json;
using Newtonsoft.Json.Linq;

namespace Zorvel.Data;

/// <summary>Reads rewards of mixed kinds; the first member other than the count tells the kind.</summary>
public sealed class RewardBaseConverter : JsonConverter
{
    /// <summary>
    /// With this false, Json.NET writes rewards in its default way and does not call WriteJson.
    /// </summary>
    public override bool CanWrite => false;

    public override bool CanConvert(Type objectType) => typeof(RewardBase).IsAssignableFrom(objectType);

    public override object? ReadJson(JsonReader reader, Type objectType, object? existingValue, JsonSerializer serializer)
    {
        if (reader.TokenType == JsonToken.Null)
            return null;

        var json = JObject.Load(reader);
        var reward = Create(json);
        using var members = json.CreateReader();
        // Populate fills the existing instance; deserializing to a RewardBase type here would lead
        // back into this converter.
        serializer.Populate(members, reward);
        return reward;
    }

    public override void WriteJson(JsonWriter writer, object? value, JsonSerializer serializer) =>
        throw new NotSupportedException("Rewards are written as plain objects.");

    private static RewardBase Create(JObject json)
    {
        // Member order matters: {"Count":5,"CurrencyType":1} skips Count and yields a
        // CurrencyReward. With no other member, the fallback text becomes the name and ends up in
        // the exception below.
        var name = json.Properties()
            .Select(property => property.Name)
            .FirstOrDefault(name => !name.Equals("count", StringComparison.OrdinalIgnoreCase), "A reward without a kind");

        return name switch
        {
            nameof(ItemReward.StuffRewards) => new ItemReward(),
            nameof(ItemDesignReward.StuffType) => new ItemDesignReward(),
            nameof(ItemRewardRandomRange.ItemsRange) => new ItemRewardRandomRange(),
            nameof(CurrencyReward.CurrencyType) => new CurrencyReward(),
            nameof(WeaponLevelingDetailsReward.weaponType) => new WeaponLevelingDetailsReward(),
            nameof(WeaponLevelingDetailsRewardRandom.weaponLevelingDetailsRange) => new WeaponLevelingDetailsRewardRandom(),
            _ => throw new NotSupportedException($"{name} is not supported"),
        };
    }
}
