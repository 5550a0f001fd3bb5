using Zorvel.Data;
using Zorvel.Gameplay.Abilities.Boosters;
using Zorvel.Meta.Workshop;
using Zorvel.Services;
using Zorvel.Services.Icons;

namespace Zorvel.Offers.EvolutionPack;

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
