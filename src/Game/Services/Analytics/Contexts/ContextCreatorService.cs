/*
 * Turns the player's saved progress into JSON for analytics, in a meta form for possessions and a
 * battle form for the tower. GetJSONContext picks the form, builds its record from the progress
 * services and serializes it. Nothing is cached, so each call reads the state as it is then.
 * Currencies and blocks are read for the mode given at construction.
 */
using Newtonsoft.Json;
using Zorvel.Data;
using Zorvel.Gameplay.Abilities.Energy;
using Zorvel.Progress;
using Zorvel.Shop.Equipment;
using Zorvel.Shop.Portals;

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

    /// <summary>
    /// Blocks keep the order of the saved list.
    /// </summary>
    private BattleContextDefinition GetBattleContextDefinition() =>
        new([.. blocks.Model.CurrentBlocksList(gameMode).list.Select(Describe)], energy.ResourceRefillLevel, Difficulty);

    /// <summary>
    /// Arguments are matched by position, and many share the type long, so the compiler would not
    /// notice a swap. Coins land in Gold, BossKey in Keys, the Booster effect in GrenadeDamage and
    /// the Weapon effect in ShotgunDamage.
    /// </summary>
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

    /// <summary>
    /// Gives 0 when nothing of the kind is worn.
    /// </summary>
    private long Effect(PlayerStuffType kind) => equipment.GetAppliedSingleStuff(kind)?.Effect() ?? 0;

    private Slot Describe(PlayerStuffData item) => new(item.stuffType, equipment.GetSlotLevel(item.stuffType), item.rarityIndex + 1);

    /// <summary>
    /// Saved levels and stages count from 0, so a new weapon shows 1 and 1. That leaves 0 free to
    /// mean that the block has no weapon.
    /// </summary>
    private static Block Describe(BlockData block) => block.weaponData is { } weapon
        ? new(block.blockLvl + 1, weapon.weaponType, weapon.level + 1, weapon.stage + 1)
        : new(block.blockLvl + 1, default, 0, 0);
}
