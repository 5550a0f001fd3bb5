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
