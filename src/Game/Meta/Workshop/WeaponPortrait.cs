using Zorvel.Data;
using Zorvel.Services.Icons;

namespace Zorvel.Meta.Workshop;

/// <summary>Shows a weapon much larger than in battle. Its usual picture stands in until the fine one is painted.</summary>
public sealed class WeaponPortrait : UiComponent
{
    [Inject] private readonly IIconService _iconService = null!;

    private string? _wanted;
    private DrawingSet? _held;

    public required Image Picture { get; init; }

    /// <param name="evolutionIndex">Counted from 0.</param>
    public void Show(WeaponType weaponType, int evolutionIndex)
    {
        var drawing = _iconService.GetWeaponPortraitDrawing(weaponType, evolutionIndex);
        if (drawing == _wanted)
            return;
        _wanted = drawing;
        Picture.Sprite = _iconService.GetWeaponLevelingTreeSpriteByIndex(weaponType, evolutionIndex);
        Sharpen(drawing).Forget();
    }

    protected override void OnDestroy() => _held?.Dispose();

    private async Task Sharpen(string drawing)
    {
        var loaded = await World.Drawings.Load(drawing);
        if (IsGone || drawing != _wanted)
        {
            loaded.Dispose();
            return;
        }
        Picture.Sprite = World.Drawings.Find(drawing).Whole;
        _held?.Dispose();
        _held = loaded;
    }
}
