using Zorvel.Data;
using Zorvel.Framework.Ui;
using Zorvel.Services.Icons;

namespace Zorvel.Meta.Workshop;

/// <summary>Shows a weapon much larger than in battle.</summary>
public sealed class WeaponPortrait : UiComponent
{
    [Inject] private readonly IIconService _iconService = null!;

    public required LargePicture Picture { get; init; }

    /// <param name="evolutionIndex">Counted from 0.</param>
    public void Show(WeaponType weaponType, int evolutionIndex) => Picture.Show(
        _iconService.GetWeaponLevelingTreeSpriteByIndex(weaponType, evolutionIndex), _iconService.GetWeaponPortraitDrawing(weaponType, evolutionIndex));
}
