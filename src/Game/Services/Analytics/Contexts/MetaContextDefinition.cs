using Newtonsoft.Json;
using Newtonsoft.Json.Converters;
using Zorvel.Data;

namespace Zorvel.Services.Analytics.Contexts;

/// <summary>What the player owns. The order of the members is that of the text which analytics reads.</summary>
public sealed record MetaContextDefinition(
    CurrenciesGroup CurrenciesGroup,
    SlotsGroup SlotsGroup,
    StatsGroup StatsGroup,
    ShopGroup ShopGroup,
    int PlayerLevel,
    float Difficulty);

public sealed record CurrenciesGroup(
    long Gold, long Gems, long Dust, long Keys, long Gears, long Fuel, long Tickets,
    object? Details = null, object? Designs = null);

public sealed record SlotsGroup(IReadOnlyList<Slot> Slots);

/// <summary>One worn item; levels and rarities count from 1.</summary>
public sealed record Slot([property: JsonConverter(typeof(StringEnumConverter))] PlayerStuffType Type, int Level, int Rarity);

public sealed record StatsGroup(long TotalHealth, long GrenadeDamage, long ShotgunDamage);

public sealed record ShopGroup(int PortalLevel);
