using Zorvel.Data;
using Zorvel.Framework.Ui;
using Zorvel.Services;

namespace Zorvel.Shop.Portals;

/// <summary>How likely each rarity is at each portal level.</summary>
public sealed class ChancesInfoWindow : SleepingWindow
{
    [Inject] private readonly LootBoxService _lootBoxes = null!;
    [Inject] private readonly LootBoxProgressService _progress = null!;
    [Inject] private readonly AllPlayerStuffConfigLists _equipment = null!;
    [Inject] private readonly ILocalization _localization = null!;

    public required LevelInfoSwitchController InfoSwitch { get; init; }

    /// <summary>One for each rarity, in their order.</summary>
    public required IReadOnlyList<RarityInfoItem> Rows { get; init; }

    private IReadOnlyList<LevelChanceData> Tables => _lootBoxes.ChancesConfig.LevelChancesList;

    public override void Show(Action? callback = null)
    {
        Node.SetActive(true);
        HideImmediately();
        base.Show(callback);
        InfoSwitch.Setup(Tables.Count, _progress.ActualData.Level);
    }

    protected override void OnAwake()
    {
        base.OnAwake();
        InfoSwitch.OnLevelChanged += UpdateInfoForLevel;
    }

    /// <summary>A rarity that the level does not list cannot come.</summary>
    private void UpdateInfoForLevel(int level)
    {
        var percents = CalculateDropChances(level);
        var rarities = _equipment.Lists[0].Configs[0].rarityParameters.configsList;
        foreach (var (index, row) in Rows.Index())
        {
            var rarity = rarities.GetConfig(index);
            row.Setup(_localization.GetStuffLocalization(PlayerStuffType.Weapon, rarity.RarityType), percents.GetValueOrDefault((ItemRarity)index), rarity);
        }
    }

    /// <summary>In percent. A level without a table of its own rolls by the first.</summary>
    private Dictionary<ItemRarity, float> CalculateDropChances(int level)
    {
        var chances = (Tables.FirstOrDefault(table => table.Level == level) ?? Tables[0]).Chances;
        var sum = chances.Sum(static chance => chance.DropChance);
        return chances.ToDictionary(static chance => chance.Rarity, chance => chance.DropChance / sum * 100);
    }
}
