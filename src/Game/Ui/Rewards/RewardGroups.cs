using Zorvel.Data;

namespace Zorvel.Ui.Rewards;

/// <summary>What a bundle of rewards is shown as: one view for each kind of currency, design and weapon, one for each piece of equipment.</summary>
public sealed class RewardGroups
{
    /// <param name="mostViews">Equipment beyond it is only counted.</param>
    public RewardGroups(RewardData rewards, int mostViews)
    {
        Currencies = rewards.SumCurrencies();
        Designs = rewards.SumDesigns();
        WeaponDetails = rewards.SumWeaponDetails();
        NoAds = rewards.NoAdsTimeSpan;
        var shown = rewards.PlayerStuffDatas.Take(Math.Max(mostViews - Count, 0)).ToList();
        Equipment = [.. shown.OrderByDescending(static item => item.rarityIndex)];
        HiddenEquipment = rewards.PlayerStuffDatas.Count - shown.Count;
    }

    public IReadOnlyList<(CurrencyType Kind, int Count)> Currencies { get; }

    public IReadOnlyList<(PlayerStuffType Kind, int Count)> Designs { get; }

    public IReadOnlyList<(WeaponType Kind, int Count)> WeaponDetails { get; }

    /// <summary>The rarest first.</summary>
    public IReadOnlyList<PlayerStuffData> Equipment { get; } = [];

    public int HiddenEquipment { get; }

    public TimeSpan? NoAds { get; }

    public int Count => Equipment.Count + Currencies.Count + Designs.Count + WeaponDetails.Count + (NoAds == null ? 0 : 1);
}
