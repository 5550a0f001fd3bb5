using System.Numerics;
using Zorvel.Framework.Ui;

namespace Zorvel.Shop.Portals;

/// <summary>One thing that has come out of the portal.</summary>
public sealed class LootView : UiComponent
{
    private const float BestScale = 1.04f;

    private Vector2 _place;
    private float _restScale;

    public required LargePicture Back { get; init; }

    public required LargePicture Picture { get; init; }

    public required Label CountText { get; init; }

    /// <summary>What shines behind the rarest things.</summary>
    public required IReadOnlyList<Image> BestFrame { get; init; }

    /// <summary>It stays out of sight until it flies in.</summary>
    public void SetData(Loot loot, Vector2 place, float size)
    {
        Clear();
        Rect.Sized(size, size).AnchoredPosition = _place = place;
        Back.Show(World.Drawings[loot.Back].Whole, loot.Large.Back);
        Picture.Show(loot.Picture, loot.Large.Picture);
        _restScale = loot.IsBest ? BestScale : 1;
        Node.SiblingIndex = loot.IsBest ? int.MaxValue : 0;
        CountText.Text = loot.Count is { } count ? $"x{count}" : "";
        foreach (var light in BestFrame)
        {
            light.Color = loot.Color;
            light.Node.SetActive(loot.IsBest || loot.Caption != "");
        }
    }

    /// <param name="from">In the world.</param>
    /// <param name="spin">The degrees that it turns on its way.</param>
    public Tween FlyIn(Vector2 from, float seconds, float spin)
    {
        Node.SetActive(true);
        Node.Position = from;
        Node.Scaled(0.05f).LocalRotation = spin;
        Node.TweenScale(_restScale, seconds * 1.3f).Ease(Ease.OutBackBy(2.5f)).InRealTime();
        World.Tweens.To(Node, static node => node.LocalRotation, static (node, turn) => node.LocalRotation = turn, 0f, seconds).InRealTime();
        return Rect.TweenAnchoredPosition(_place, seconds).Ease(Ease.OutCubic).InRealTime();
    }

    public void Clear()
    {
        Node.KillTweens();
        Node.SetActive(false);
    }
}
