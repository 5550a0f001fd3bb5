using Zorvel.Data;
using Zorvel.Gameplay.Weapons;
using Zorvel.Services;
using Zorvel.Ui.Toolbar;
using Zorvel.Ui.Widgets;

namespace Zorvel.Meta.Workshop;

/// <summary>The workshop: a card for each weapon kind, behind which its next level is on sale.</summary>
public sealed class WeaponLevelingPanel : UiComponent
{
    [Inject] private readonly Container _container = null!;
    [Inject] private readonly ILocalization _localization = null!;
    [Inject] private readonly WorkshopService _workshop = null!;
    [Inject] private readonly WeaponLevelingService _leveling = null!;
    [Inject] private readonly ToolbarService _toolbar = null!;

    /// <summary>In the order in which they are shown.</summary>
    public required IReadOnlyList<WeaponLevelingSmallItem> Cards { get; init; }

    public required WeaponLevelingPageOffers Offers { get; init; }

    public required WeaponLevelingPopup Popup { get; init; }

    public required WeaponLevelingPopUpAnimationView LevelUpView { get; init; }

    public required WeaponLevelingEvolutionAchivedPopup EvolutionPopup { get; init; }

    public required Template FloatingTextTemplate { get; init; }

    /// <summary>Where the player reads that he lacks something.</summary>
    public required Node MessageParent { get; init; }

    public void Refresh()
    {
        foreach (var card in Cards)
            card.Refresh();
        Offers.Refresh();
        if (Popup.IsShown)
            Popup.Refresh();
    }

    public void OpenPopup(WeaponType weaponType) => Popup.Show(weaponType);

    public void OnHide()
    {
        Popup.Hide();
        EvolutionPopup.Hide();
    }

    /// <summary>The card to teach with: that of a kind, whose next level is paid for here, or else any that can be raised.</summary>
    public WeaponLevelingSmallItem? GetActiveItem(WeaponType weaponType = WeaponType.None)
    {
        if (Cards.Any(card => card.CardWeaponType == weaponType))
            _leveling.AddCurrencyForUpdateIfNeed(weaponType);
        return Cards.OrderByDescending(card => card.CardWeaponType == weaponType)
            .FirstOrDefault(card => _leveling.CanUpgrade(card.CardWeaponType) && card.IsVisibleAndInteractable);
    }

    protected override void OnCreate()
    {
        Popup.OnUpgradeClicked += UpgradeAction;
        foreach (var card in Cards)
            card.OnClicked += () => OpenPopup(card.CardWeaponType);
    }

    private void UpgradeAction(WeaponType weaponType)
    {
        if (_workshop.TryUpgrade(weaponType) is not { } gain)
        {
            TellWhatIsLacking(_workshop.GetPrice(weaponType));
            return;
        }
        Popup.Celebrate(gain.IsMilestone);
        if (gain.IsEvolution)
            EvolutionPopup.Show(weaponType, _leveling.GetCurrentWeaponLevelingData(weaponType)!.levelGainData.openedEvolution, gain.Exp);
        else
            LevelUpView.PlayAnimation(_workshop.GetCurrentLevelDamage(weaponType), _leveling.GetGlobalWeaponLevel(weaponType), gain.Exp);
    }

    private void TellWhatIsLacking(LevelPrice price)
    {
        Popup.Hide();
        _toolbar.PointToSources(ofGems: price.Gems.IsLacking, ofBossLoot: price.Details.IsLacking || price.Gears.IsLacking);
        _container.Spawn<FloatingText>(FloatingTextTemplate, MessageParent)
            .PlayAnimationWithSelfDestroy(_localization.Localize(Localization.MainUI.NOT_RESOURCES)).Forget();
    }
}
