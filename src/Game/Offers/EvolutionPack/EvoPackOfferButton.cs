using Zorvel.Framework.Panels;
using Zorvel.Services.Icons;

namespace Zorvel.Offers.EvolutionPack;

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
