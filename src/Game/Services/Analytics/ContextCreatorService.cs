using Newtonsoft.Json;
using Newtonsoft.Json.Converters;
using Zorvel.Data;
using Zorvel.Progress;
using Zorvel.Services.Energy;

namespace Zorvel.Services.Analytics.Contexts;

/// <summary>Describes the player to analytics. It reads the save, since the services that change it report to analytics themselves.</summary>
public sealed class ContextCreatorService(
    GameMode gameMode,
    ICurrencyProgress currencies,
    IHeroProgress equipment,
    IBlocksProgress blocks,
    ICommonProgress common,
    GeneralProgressService levels,
    ResourceSpawnService energy,
    LootBoxProgressService portals,
    IHeroStats hero)
{
    private float Difficulty => common.Model.AdaptiveBalanceData.CommonCoef;

    /// <summary>Empty for a type that shows nothing.</summary>
    public string GetJSONContext(ContextType contextType) => contextType switch
    {
        ContextType.Meta => JsonConvert.SerializeObject(GetMetaContextDefinition()),
        ContextType.Battle => JsonConvert.SerializeObject(GetBattleContextDefinition()),
        _ => "",
    };

    private BattleContextDefinition GetBattleContextDefinition() =>
        new([.. blocks.Model.CurrentBlocksList(gameMode).list.Select(Describe)], energy.ResourceRefillLevel, Difficulty);

    private MetaContextDefinition GetMetaContextDefinition() => new(
        new(
            Amount(CurrencyType.Coins), Amount(CurrencyType.HardCurrency), Amount(CurrencyType.Dust), Amount(CurrencyType.BossKey),
            Amount(CurrencyType.Gears), Amount(CurrencyType.Fuel), Amount(CurrencyType.AdsTickets)),
        new([.. equipment.Model.Stuff.Where(static item => item.isApplied).Select(Describe)]),
        new((long)hero.FullHealth, Effect(PlayerStuffType.Booster), Effect(PlayerStuffType.Weapon)),
        new(portals.ActualData.Level),
        levels.LevelShowNumber,
        Difficulty);

    private long Amount(CurrencyType currency) => currencies.GetAmount(currency, gameMode);

    private long Effect(PlayerStuffType kind) => equipment.GetAppliedSingleStuff(kind)?.Effect() ?? 0;

    private Slot Describe(PlayerStuffData item) => new(item.stuffType, equipment.GetSlotLevel(item.stuffType), item.rarityIndex + 1);

    private static Block Describe(BlockData block) => block.weaponData is { } weapon
        ? new(block.blockLvl + 1, weapon.weaponType, weapon.level + 1, weapon.stage + 1)
        : new(block.blockLvl + 1, default, 0, 0);
}

/// <summary>What a picture of the player's state shows.</summary>
public enum ContextType
{
    None = 0,
    Meta = 1,
    Battle = 2,
}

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

/// <summary>The player's tower. The order of the members is that of the text which analytics reads.</summary>
public sealed record BattleContextDefinition(IReadOnlyList<Block> Blocks, int EnergyLevel, float Difficulty);

/// <summary>One block and its weapon; all numbers count from 1, those of a missing weapon are 0.</summary>
public sealed record Block(
    int BlockLevel,
    [property: JsonConverter(typeof(StringEnumConverter))] WeaponType Weapon,
    int WeaponEvolution,
    int WeaponStage);
