using System.Globalization;
using Zorvel.Data;
using Zorvel.Gameplay.Equipment;
using Zorvel.Services;
using Zorvel.Services.Icons;

namespace Zorvel.Ui.Rewards;

/// <summary>Makes the views of rewards and lays them out on the grid.</summary>
public sealed class GameRewardsFactory : Component
{
    [Inject] private readonly Container _container = null!;
    [Inject] private readonly IIconService _iconService = null!;
    [Inject] private readonly StuffDesignsService _stuffDesignsService = null!;
    [Inject] private readonly ILocalization _localization = null!;

    private RewardTemplates _templates = null!;

    public required RewardTemplates NamedViews { get; init; }

    /// <summary>For so many rewards that names could not be read.</summary>
    public required RewardTemplates PlainViews { get; init; }

    /// <summary>Tells how many pieces of equipment are not shown.</summary>
    public required Label MoreItemsText { get; init; }

    public required RewardsViewLayoutComponent Layout { get; init; }

    public required GameRewardViewsHolder Views { get; init; }

    public void Create(RewardGroups rewards)
    {
        _templates = Layout.Setup(rewards.Count).HasNames ? NamedViews : PlainViews;
        Views.PlayerStuffItemUIs.AddRange(rewards.Equipment.Select(Equipment));
        if (rewards.NoAds is { } duration)
            Views.NoAdsHolder = Count(_iconService.GetNoAdsIcon(), GetNoAdsTimer(duration), _localization.Localize(Localization.NoAdsOffer.NO_ADS));
        Views.ItemDesignViews.AddRange(rewards.Designs.Select(design => Count(
            _stuffDesignsService.GetSmallSprite(design.Kind), Write(design.Count), _localization.Localize(Localization.Inventory.DESIGNS))));
        Views.CurrencyRewardViews.AddRange(rewards.Currencies.Select(currency => Count(
            _iconService.GetCurrencyIconForReward(currency.Kind), Write(currency.Count), _localization.NameOf(currency.Kind), TemplateOf(currency.Kind))));
        Views.WeaponDetailsView.AddRange(rewards.WeaponDetails.Select(detail => Count(
            _iconService.GetWeaponDetailsIconForReward(detail.Kind), Write(detail.Count), _localization.NameOf(CurrencyType.GunDetails))));
        ShowMoreItems(rewards.HiddenEquipment);
    }

    public void Clear()
    {
        Layout.Root.DestroyChildren();
        Views.Clear();
        MoreItemsText.Node.SetActive(false);
    }

    /// <summary>In days and hours, without what is 0.</summary>
    public static string GetNoAdsTimer(TimeSpan duration) => (duration.Days, duration.Hours) switch
    {
        ( <= 0, var hours) => $"{hours}h",
        (var days, 0) => $"{days}d",
        var (days, hours) => $"{days}d {hours}h",
    };

    private Template TemplateOf(CurrencyType currency) => currency switch
    {
        CurrencyType.AdsTickets => _templates.Tickets,
        CurrencyType.HardCurrency => _templates.HardCurrency,
        _ => _templates.Currency,
    };

    private StuffRewardView Equipment(PlayerStuffData item)
    {
        var view = _container.Spawn<StuffRewardView>(_templates.PlayerStuff, Layout.Root);
        view.Initialize(item);
        return view;
    }

    private CurrencyView Count(Sprite icon, string count, string name, Template? template = null)
    {
        var view = _container.Spawn<CurrencyView>(template ?? _templates.Currency, Layout.Root);
        view.Refresh(icon, count, name);
        return view;
    }

    private void ShowMoreItems(int hidden)
    {
        MoreItemsText.Node.SetActive(hidden > 0);
        if (hidden > 0)
            MoreItemsText.Text = _localization.Localize(Localization.MainUI.AND_MORE_ITEMS, hidden);
    }

    private static string Write(int count) => count.ToString(CultureInfo.InvariantCulture);
}

/// <summary>What rewards are shown on.</summary>
/// <param name="Currency">For currencies, designs, weapon details and time without ads.</param>
public sealed record RewardTemplates(Template PlayerStuff, Template Currency, Template Tickets, Template HardCurrency);
