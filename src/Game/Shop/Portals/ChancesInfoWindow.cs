/*
 * Lists the drop chance of each rarity for one portal level and lets the player page through the
 * levels. Show hands the number of chance tables and the player's level to
 * LevelInfoSwitchController, which clamps the level and raises OnLevelChanged; the window answers
 * by computing percentages and passing one to each RarityInfoItem. The rows are filled only
 * through that event, so OnAwake must have subscribed before Setup runs.
 */
using Zorvel.Data;
using Zorvel.Framework.Ui;
using Zorvel.Gameplay.Equipment;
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
            // The position of a row serves both as index into the configs and as the number of its
            // ItemRarity, so the three orders must agree. A rarity missing from the table gets 0.
            var rarity = rarities.GetConfig(index);
            row.Setup(_localization.GetStuffLocalization(PlayerStuffType.Weapon, rarity.RarityType), percents.GetValueOrDefault((ItemRarity)index), rarity);
        }
    }

    /// <summary>In percent. A level without a table of its own rolls by the first.</summary>
    private Dictionary<ItemRarity, float> CalculateDropChances(int level)
    {
        // Needs at least one table, since the first is the fallback.
        var chances = (Tables.FirstOrDefault(table => table.Level == level) ?? Tables[0]).Chances;
        var sum = chances.Sum(static chance => chance.DropChance);
        // The chances are weights that need not add up to 100: weights of 1 and 3 become 25 and
        // 75. A rarity listed twice in one table would make ToDictionary throw.
        return chances.ToDictionary(static chance => chance.Rarity, chance => chance.DropChance / sum * 100);
    }
}

/// <summary>One rarity and its chance; pale if it has none.</summary>
public sealed class RarityInfoItem : UiComponent
{
    public required Label ChanceText { get; init; }

    public required Label NameText { get; init; }

    public required Image Picture { get; init; }

    /// <summary>As long as the chance is high.</summary>
    public required ProgressBar Bar { get; init; }

    public required Graphic BarFill { get; init; }

    public void Setup(string rarityName, float dropChance, RarityConfig rarity)
    {
        (NameText.Text, ChanceText.Text) = (rarityName, $"{dropChance: 0.##}%");
        (Picture.Sprite, BarFill.Color) = (World.Drawings[rarity.back].Whole, Color.Hex(rarity.color));
        // Tests the unrounded value: a chance of 0.004 reads as 0% yet stays at full strength.
        Node.Need<CanvasGroup>().Alpha = dropChance > 0 ? 1 : 0.45f;
        World.Tweens.Kill(Bar);
        Bar.TweenTo(dropChance / 100, 0.2f).InRealTime();
    }
}

/// <summary>Two arrows that step through the portal levels. At an end its arrow is switched off.</summary>
public sealed class LevelInfoSwitchController : UiComponent
{
    [Inject] private readonly ILocalization _localization = null!;

    private int _maxLevel;
    private int _selectedLevel;

    public event Action<int>? OnLevelChanged;

    public required BaseButton LeftButton { get; init; }

    public required BaseButton RightButton { get; init; }

    public required Label LevelText { get; init; }

    public void Setup(int maxLevel, int select)
    {
        // Set first, because SelectLevel clamps to it; it must be at least 1, or Math.Clamp
        // throws.
        _maxLevel = maxLevel;
        SelectLevel(select);
    }

    protected override void OnCreate()
    {
        LeftButton.OnClicked += () => SelectLevel(_selectedLevel - 1);
        RightButton.OnClicked += () => SelectLevel(_selectedLevel + 1);
    }

    /// <summary>
    /// With 10 levels, asking for 12 selects 10 and asking for 0 selects 1. The event is raised
    /// even when the level stays the same, so Setup fills the rows each time the window is shown.
    /// </summary>
    private void SelectLevel(int level)
    {
        _selectedLevel = Math.Clamp(level, 1, _maxLevel);
        LevelText.Text = $"{_localization.Localize(Localization.Menu.LEVEL)}{_selectedLevel}";
        LeftButton.SetActiveState(_selectedLevel > 1);
        RightButton.SetActiveState(_selectedLevel < _maxLevel);
        OnLevelChanged?.Invoke(_selectedLevel);
    }
}
