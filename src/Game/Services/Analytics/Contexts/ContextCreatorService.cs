using Newtonsoft.Json;
using Zorvel.Data;
using Zorvel.Gameplay.Towers;
using Zorvel.Modes;
using Zorvel.Progress;

namespace Zorvel.Services.Analytics.Contexts;

public sealed class ContextCreatorService(
    GameMode gameMode,
    ICommonProgress commonProgress,
    IHeroProgress heroProgress,
    IShopProgress shopProgress,
    IBlocksProgress blocksProgress,
    IBattleProgress battleProgress,
    IBossProgress bossProgress,
    ICurrencyProgress currencyProgress) : IContextCreatorService
{
    // Outside of a running level there may be nobody to ask.
    [Inject] private readonly IHeroStats _hero = null!;

    private float Difficulty => commonProgress.Model.AdaptiveBalanceData.CommonCoef;

    public string GetJSONContext(ContextType contextType) => contextType switch
    {
        ContextType.Meta => JsonConvert.SerializeObject(GetMetaContextDefinition()),
        ContextType.Battle => JsonConvert.SerializeObject(GetBattleContextDefinition()),
        _ => "",
    };

    public MetaContextDefinition GetMetaContextDefinition()
    {
        var worn = heroProgress.Model.Stuff.Where(item => item.isApplied).ToList();
        return new(
            new(
                Amount(CurrencyType.Coins), Amount(CurrencyType.HardCurrency), Amount(CurrencyType.Dust),
                Amount(CurrencyType.BossKey), Amount(CurrencyType.Gears), Amount(CurrencyType.Fuel),
                Amount(CurrencyType.AdsTickets)),
            new([.. worn.Select(item => new Slot(item.stuffType, heroProgress.GetSlotLevel(item.stuffType), item.rarityIndex + 1))]),
            new((long)_hero.FullHealth, EffectOf(PlayerStuffType.Booster), EffectOf(PlayerStuffType.Weapon)),
            new(shopProgress.Model.LootBoxData.Level),
            battleProgress.Model.LevelShowNumber,
            Difficulty);

        long EffectOf(PlayerStuffType stuffType) => worn.Find(item => item.stuffType == stuffType)?.Effect() ?? 0;
    }

    public BattleContextDefinition GetBattleContextDefinition() => new(
        [.. blocksProgress.Model.CurrentBlocksList(gameMode).list.Select(Describe)],
        gameMode.Choose(battleProgress.Model.ResourceSpawnSpeedLevel, bossProgress.Model.ResourceSpawnSpeedLevel),
        Difficulty);

    private long Amount(CurrencyType currencyType) => currencyProgress.GetAmount(currencyType, gameMode);

    private static Block Describe(BlockData block) => block.weaponData is { } weapon
        ? new(block.blockLvl + 1, weapon.weaponType, weapon.level + 1, weapon.stage + 1)
        : new(block.blockLvl + 1, default, 0, 0);
}
