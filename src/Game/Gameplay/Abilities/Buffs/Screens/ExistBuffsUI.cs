/*
 * Fills the strip for one weapon kind: its picture, its localized title and then the slots, in the
 * order of the owned buffs.
 */
using Zorvel.Data;
using Zorvel.Gameplay.Abilities.Boosters;
using Zorvel.Services;
using Zorvel.Services.Icons;

namespace Zorvel.Gameplay.Abilities.Buffs;

/// <summary>The strip with the buffs that a weapon kind has already, as many as it has slots.</summary>
public sealed class ExistBuffsUI : Component
{
    [Inject] private readonly ILocalization _localization = null!;
    [Inject] private readonly IIconService _iconService = null!;

    public required Image WeaponTypeImage { get; init; }

    public required Label TitleText { get; init; }

    public required IReadOnlyList<ExistBuffViewUI> Views { get; init; }

    public void Show(WeaponType weaponType, IReadOnlyList<BuffInstance> owned)
    {
        WeaponTypeImage.Sprite = _iconService.GetWeaponPreviewForBuffWindow(weaponType);
        TitleText.Text = _localization.Localize(weaponType.ToLocalizationWeaponAbilityKey());
        // Goes by slots, not by buffs: with two owned and three slots, the third gets null and
        // shows as empty. Buffs beyond the last slot are not shown.
        foreach (var (i, view) in Views.Index())
            view.Show(owned.ElementAtOrDefault(i));
    }
}
