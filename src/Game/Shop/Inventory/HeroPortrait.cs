using System.Numerics;
using Zorvel.Data;
using Zorvel.Framework.Ui;

namespace Zorvel.Shop.Inventory;

/// <summary>The hero, large, in what he wears. Only those pieces are painted at this size.</summary>
public sealed class HeroPortrait : UiComponent
{
    private string[] _wanted = [];
    private DrawingSet? _painted;

    /// <summary>By the name of the part that each shows; it stands at that part's joint.</summary>
    public required IReadOnlyDictionary<string, Image> Layers { get; init; }

    /// <summary>Asleep until he is dressed.</summary>
    public required Node Figure { get; init; }

    public static void Show(Image layer, Sprite sprite)
    {
        layer.Sprite = sprite;
        layer.Rect.Size = sprite.Size;
        layer.Rect.Pivot = new(sprite.Pivot.X / sprite.Size.X, 1 - sprite.Pivot.Y / sprite.Size.Y);
        layer.Rect.AnchoredPosition = Vector2.Zero;
    }

    public async Task Wear(IEnumerable<PlayerStuffData> items)
    {
        string[] pieces = [.. items.Select(static item => item.Config!.onBigPlayerPreview).Where(static name => name != "").Order()];
        if (pieces.SequenceEqual(_wanted))
            return;
        _wanted = pieces;
        var painted = await World.Drawings.Load(pieces);
        if (IsGone || _wanted != pieces)
        {
            painted.Dispose();
            return;
        }
        foreach (var part in pieces.SelectMany(piece => World.Drawings[piece].Parts))
            Show(Layers[part.Name], part.Sprites[0].Sprite);
        _painted?.Dispose();
        _painted = painted;
        Figure.SetActive(true);
        UITools.BigBumpScale(Figure, 0);
    }

    protected override void OnDestroy() => _painted?.Dispose();
}
