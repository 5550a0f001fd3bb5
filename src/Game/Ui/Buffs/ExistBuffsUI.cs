using System.Globalization;
using Zorvel.Data;
using Zorvel.Gameplay.Abilities.Boosters;
using Zorvel.Gameplay.Abilities.Buffs;
using Zorvel.Services;
using Zorvel.Services.Icons;

namespace Zorvel.Ui.Buffs;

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
        foreach (var (i, view) in Views.Index())
            view.Show(owned.ElementAtOrDefault(i));
    }
}

/// <summary>One slot of the strip. A buff's level is written on it from the second on.</summary>
public sealed class ExistBuffViewUI : Component
{
    /// <summary>Lies over the empty slot.</summary>
    public required Node Owned { get; init; }

    public required Image Icon { get; init; }

    public required Node LevelBack { get; init; }

    public required Label BuffLevelText { get; init; }

    public void Show(BuffInstance? buff)
    {
        Owned.SetActive(buff != null);
        if (buff == null)
            return;
        Icon.Sprite = World.Drawings[buff.Config.Icon].Whole;
        LevelBack.SetActive(buff.LvlIndex > 0);
        BuffLevelText.Text = buff.Level.ToString(CultureInfo.InvariantCulture);
    }
}
