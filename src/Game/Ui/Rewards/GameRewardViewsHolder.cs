using Zorvel.Data;
using Zorvel.Services;

namespace Zorvel.Ui.Rewards;

/// <summary>The views that the reward window shows now, by what they stand for.</summary>
public sealed class GameRewardViewsHolder : Component
{
    public List<CurrencyView> CurrencyRewardViews { get; } = [];

    public List<StuffRewardView> PlayerStuffItemUIs { get; } = [];

    public List<CurrencyView> ItemDesignViews { get; } = [];

    public List<CurrencyView> WeaponDetailsView { get; } = [];

    public CurrencyView? NoAdsHolder { get; set; }

    /// <summary>All but the equipment, in the order in which they come.</summary>
    public IEnumerable<CurrencyView> Counts =>
        [.. NoAdsHolder == null ? Enumerable.Empty<CurrencyView>() : [NoAdsHolder], .. ItemDesignViews, .. CurrencyRewardViews, .. WeaponDetailsView];

    public IReadOnlyList<RectNode> All => [.. PlayerStuffItemUIs.Select(static view => view.Rect), .. Counts.Select(static view => view.Rect)];

    public void Clear()
    {
        CurrencyRewardViews.Clear();
        PlayerStuffItemUIs.Clear();
        ItemDesignViews.Clear();
        WeaponDetailsView.Clear();
        NoAdsHolder = null;
    }
}

/// <summary>A piece of hero equipment among the rewards.</summary>
public sealed class StuffRewardView : UiComponent
{
    [Inject] private readonly ILocalization _localization = null!;

    public required PlayerStuffPicture Picture { get; init; }

    public Label? KindText { get; init; }

    public Label? RarityText { get; init; }

    public int RarityIndex { get; private set; }

    public Color RarityColor { get; private set; } = Color.White;

    public void Initialize(PlayerStuffData data)
    {
        if (data.Config == null)
            return;
        RarityIndex = data.rarityIndex;
        RarityColor = Color.Hex(data.Rarity().color);
        Picture.Show(data);
        KindText?.Text = _localization.NameOf(data.stuffType);
        RarityText?.Text = _localization.GetStuffLocalization(data.stuffType, data.Rarity().RarityType);
    }
}

/// <summary>A picture and how much of it the player got.</summary>
public sealed class CurrencyView : UiComponent
{
    public required Image Icon { get; init; }

    public required Label Count { get; init; }

    /// <summary>Says what it is, where no heading does.</summary>
    public Label? Caption { get; init; }

    public void Refresh(Sprite icon, string count, string name = "")
    {
        Caption?.Text = name;
        Icon.Sprite = icon;
        Count.Text = count;
    }
}
