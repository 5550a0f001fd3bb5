using Newtonsoft.Json;
using Zorvel.Data;
using Zorvel.Gameplay.Abilities.Energy;
using Zorvel.Gameplay.Towers;
using Zorvel.Progress;
using Zorvel.Services.Currencies;
using Zorvel.Shop.Equipment;
using Zorvel.Shop.Portals;

namespace Zorvel.Services.Analytics.Contexts;

/// <summary>Most of those it asks report to analytics themselves, so it takes them as fields.</summary>
public sealed class ContextCreatorService(ICommonProgress commonProgress)
{
    [Inject] private readonly GeneralCoinsService _gold = null!;
    [Inject] private readonly HardCurrencyService _gems = null!;
    [Inject] private readonly DustCurrencyService _dust = null!;
    [Inject] private readonly BossKeysCurrencyService _keys = null!;
    [Inject] private readonly GearsCurrencyService _gears = null!;
    [Inject] private readonly FuelCurrencyService _fuel = null!;
    [Inject] private readonly AdsTicketsCurrencyService _tickets = null!;
    [Inject] private readonly PlayerStuffService _equipment = null!;
    [Inject] private readonly SlotService _slots = null!;
    [Inject] private readonly IHeroStats _hero = null!;
    [Inject] private readonly LootBoxProgressService _portals = null!;
    [Inject] private readonly GeneralProgressService _progress = null!;
    [Inject] private readonly IBlocksInteractionSystem _blocks = null!;
    [Inject] private readonly ResourceSpawnService _energy = null!;

    private float Difficulty => commonProgress.Model.AdaptiveBalanceData.CommonCoef;

    /// <summary>Empty for a type that shows nothing.</summary>
    public string GetJSONContext(ContextType contextType) => contextType switch
    {
        ContextType.Meta => JsonConvert.SerializeObject(GetMetaContextDefinition()),
        ContextType.Battle => JsonConvert.SerializeObject(GetBattleContextDefinition()),
        _ => "",
    };

    private BattleContextDefinition GetBattleContextDefinition() =>
        new([.. _blocks.BlocksProgressHandler.List.Select(Describe)], _energy.ResourceRefillLevel, Difficulty);

    private MetaContextDefinition GetMetaContextDefinition() => new(
        new(_gold.Amount, _gems.Amount, _dust.Amount, _keys.Amount, _gears.Amount, _fuel.Amount, _tickets.Amount),
        new([.. _equipment.GetAppliedStuffList().Select(Describe)]),
        new((long)_hero.FullHealth, _equipment.GetStuffEffect(PlayerStuffType.Booster), _equipment.GetStuffEffect(PlayerStuffType.Weapon)),
        new(_portals.ActualData.Level),
        _progress.LevelShowNumber,
        Difficulty);

    private Slot Describe(PlayerStuffData item) => new(item.stuffType, _slots.GetLevel(item.stuffType), item.rarityIndex + 1);

    private static Block Describe(BlockData block) => block.weaponData is { } weapon
        ? new(block.blockLvl + 1, weapon.weaponType, weapon.level + 1, weapon.stage + 1)
        : new(block.blockLvl + 1, default, 0, 0);
}
