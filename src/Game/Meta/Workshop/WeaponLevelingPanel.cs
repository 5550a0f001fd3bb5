using Zorvel.Data;
using Zorvel.Framework.Ui;
using Zorvel.Gameplay.Abilities.Boosters;
using Zorvel.Gameplay.Weapons;
using Zorvel.Services;
using Zorvel.Services.Audio;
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

    public required IWorkshopOffers Offers { get; init; }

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

/// <summary>The card of a weapon kind. Its "on" objects are seen once the player has come to know the kind, its "off" objects before.</summary>
public sealed class WeaponLevelingSmallItem : BaseButton
{
    [Inject] private readonly ILocalization _localization = null!;
    [Inject] private readonly WorkshopService _workshop = null!;
    [Inject] private readonly WeaponLevelingService _leveling = null!;
    [Inject] private readonly IWeaponLevelKitService _kits = null!;

    public required WeaponType CardWeaponType { get; init; }

    public required Label NameText { get; init; }

    public required Label LevelLabel { get; init; }

    public required Label AttackText { get; init; }

    public required Label LevelToOpenText { get; init; }

    public required Node UpgradeArrow { get; init; }

    public void Refresh()
    {
        var type = CardWeaponType;
        SetActiveState(_kits.AllOpenedWeaponTypes.Contains(type));
        NameText.Text = _localization.Localize(type.ToLocalizationWeaponKey());
        LevelLabel.Text = $"{_localization.Localize(Localization.Menu.LEVEL)}{_leveling.GetGlobalWeaponLevel(type)}";
        AttackText.Text = $"{_localization.Localize(Localization.MainUI.DMG)} {_workshop.GetCurrentLevelDamage(type)}";
        LevelToOpenText.Text = _localization.Localize(Localization.Weapon.UNLOCK_AT, _kits.GetLevelToOpenWeapon(type));
        UpgradeArrow.SetActive(_leveling.CanUpgrade(type));
    }
}

/// <summary>Calls out a level that was just bought, and keeps nobody from buying the next.</summary>
public sealed class WeaponLevelingPopUpAnimationView : UiComponent
{
    [Inject] private readonly ILocalization _localization = null!;
    [Inject] private readonly IAudioService _audioService = null!;

    public required Label AttackText { get; init; }

    public required Label LevelText { get; init; }

    /// <summary>Goes away with its parent where there is no experience.</summary>
    public required Label ExpText { get; init; }

    public required ClipPlayer Animation { get; init; }

    public void PlayAnimation(int attack, int level, int exp)
    {
        AttackText.Text = $"<size=50>{_localization.Localize(Localization.MainUI.ATK)}</size> {attack}";
        LevelText.Text = $"{_localization.Localize(Localization.Menu.LEVEL_SHORT)} {level}";
        ExpText.Text = $"+{exp}";
        ExpText.Node.Parent!.SetActive(exp > 0);
        Animation.Rewind();
        Animation.Play();
        _audioService.PlaySound(UISoundType.SmallReward);
    }
}

/// <summary>The row of offers on the workshop's page.</summary>
public interface IWorkshopOffers
{
    /// <summary>From now on it follows the offers by itself while its page is open.</summary>
    void Watch(Func<bool> isOpen);

    void Refresh();
}
