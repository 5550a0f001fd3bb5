using Zorvel.Data;
using Zorvel.Framework.Panels;
using Zorvel.Gameplay.Abilities.Boosters;
using Zorvel.Meta.Workshop;
using Zorvel.Services;
using Zorvel.Services.Icons;
using Zorvel.Shop.Store;

namespace Zorvel.Offers.EvolutionPack;

/// <summary>The popup of the evolution pack. It goes with the offer.</summary>
public sealed class EvoPackOfferPanel : OfferPanel
{
    [Inject] private readonly EvoPackService _pack = null!;

    public required EvoPackContents Contents { get; init; }

    protected override ShopData Product => _pack.GetCurrentData().currentTargetShopData!;

    protected override string Placement => PurchaseConst.EVOLUTION_PACK_POPUP;

    protected override bool IsForcedOpened => IsOpenedByPlayer;

    protected override void Fill(ShopData product)
    {
        _pack.OnExpired += Close;
        Contents.Show(product);
    }

    protected override void OnDestroy()
    {
        _pack.OnExpired -= Close;
        base.OnDestroy();
    }
}

/// <summary>The card of the evolution pack, in the shop and in the workshop.</summary>
public sealed class EvoPackOfferView : BaseOfferView
{
    [Inject] private readonly EvoPackService _pack = null!;

    public required EvoPackContents Contents { get; init; }

    public override ShopData? Data => _pack.IsActivated ? _pack.GetCurrentData().currentTargetShopData : null;

    protected override void Fill(ShopData product) => Contents.Show(product);
}

/// <summary>Shows on the home screen the evolution that the running pack would open.</summary>
public sealed class EvoPackOfferButton : BaseOfferButton
{
    [Inject] private readonly EvoPackService _pack = null!;
    [Inject] private readonly IIconService _iconService = null!;
    [Inject] private readonly OfferPopups _popups = null!;

    public override bool CanBeActive => _pack.IsActivated;

    protected override TimeSpan GetLeftTime() => _pack.GetLeftTime();

    protected override Task OpenOffer() => _popups.Show<EvoPackOfferPanel>(PanelName.EvoPackOfferPanel, byPlayer: true);

    protected override void OnEnable()
    {
        base.OnEnable();
        ShowWeapon();
        _pack.OnActivated += ShowWeapon;
    }

    protected override void OnDisable() => _pack.OnActivated -= ShowWeapon;

    private void ShowWeapon()
    {
        if (_pack.GetCurrentData() is { isActivated: true } data)
            Node.Find("Picture")!.Need<Image>().Sprite = _iconService.GetWeaponLevelingTreeSpriteByIndex(data.currentTargetWeaponType, data.proposedEvolutionIndex);
    }
}

/// <summary>What the popup and the card tell of the running pack.</summary>
public sealed class EvoPackContents : Component
{
    /// <summary>How many times its price it is said to be worth.</summary>
    public const int Worth = 3;

    [Inject] private readonly ILocalization _localization = null!;
    [Inject] private readonly IIconService _iconService = null!;
    [Inject] private readonly EvoPackService _pack = null!;

    public required OfferControls Controls { get; init; }

    public required WeaponPortrait WeaponPreview { get; init; }

    public required Label Level { get; init; }

    public required PrizeTile Chips { get; init; }

    public required PrizeTile Gears { get; init; }

    public required PrizeTile Gems { get; init; }

    public void Show(ShopData product)
    {
        var data = _pack.GetCurrentData();
        var (weapon, bundle) = (data.currentTargetWeaponType, data.currentOfferContainer!);
        WeaponPreview.Show(weapon, data.proposedEvolutionIndex);
        var name = _localization.Localize(weapon.ToLocalizationWeaponKey());
        Level.Text = $"{name} {_localization.Localize(Localization.Menu.LEVEL)} {data.proposedEvolutionIndex + 1}";
        Chips.Picture.Sprite = _iconService.GetWeaponDetailsIconForReward(weapon);
        Chips.Show(bundle.DetailsReward);
        Gears.Show(bundle.GearsReward);
        Gems.Show(bundle.GemsReward);
        Controls.Price.Show(product, Worth);
        Controls.Countdown.Follow(_pack.GetLeftTime);
    }
}
