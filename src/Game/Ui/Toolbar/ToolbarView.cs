using System.Numerics;
using Zorvel.Data;
using Zorvel.Services;

namespace Zorvel.Ui.Toolbar;

/// <summary>The row of tabs at the foot of the home screen. The chosen one is wider and taller.</summary>
public sealed class ToolbarView : UiComponent
{
    private const float TransitionDuration = 0.14f;

    /// <summary>How much wider than its share the chosen tab is.</summary>
    private const float ScaleFactor = 1.5f;

    [Inject] private readonly ToolbarService _toolbar = null!;

    public event Action<PageId>? OnItemClicked;

    /// <summary>From left to right.</summary>
    public required IReadOnlyList<ToolbarItemBehaviour> ToolbarButtons { get; init; }

    /// <summary>Makes room for the tab of a page.</summary>
    public void OffsetSelector(PageId page)
    {
        var count = ToolbarButtons.Count;
        var selected = ToolbarButtons.ToList().FindIndex(tab => tab.PageId == page);
        var narrowest = (count - ScaleFactor) / (count - 1);
        var x = 0f;
        foreach (var (i, tab) in ToolbarButtons.Index())
        {
            tab.OnSelectedChanged(i == selected, TransitionDuration);
            var share = Math.Max(ScaleFactor - 1.25f * (ScaleFactor - 1) * Math.Abs(i - selected), narrowest);
            var right = x + share / count;
            MoveTo(tab.Rect, x, right, share < 1 ? 1 : Math.Min(share, 1.1f));
            x = right;
        }
    }

    protected override void OnCreate()
    {
        _toolbar.OnPlayShake += OnPlayShake;
        foreach (var tab in ToolbarButtons)
            tab.Button.Clicked += () => OnToolbarItemClick(tab);
    }

    protected override void OnDestroy() => _toolbar.OnPlayShake -= OnPlayShake;

    private static void MoveTo(RectNode tab, float left, float right, float height)
    {
        tab.KillTweens();
        Move(tab.AnchorMin, tab.AnchorMin with { X = left }, tab.TweenAnchorMin);
        Move(tab.AnchorMax, new Vector2(right, height), tab.TweenAnchorMax);

        static void Move(Vector2 from, Vector2 to, Func<Vector2, float, Tween> tween)
        {
            if (Vector2.DistanceSquared(from, to) >= 1e-10f)
                tween(to, TransitionDuration).Ease(Ease.InOutSine).InRealTime();
        }
    }

    private void OnPlayShake(PageId page) => ToolbarButtons.FirstOrDefault(tab => tab.PageId == page)?.PlayHighlightAnimation();

    private void OnToolbarItemClick(ToolbarItemBehaviour tab)
    {
        if (tab.IsLocked)
            return;
        OnItemClicked?.Invoke(tab.PageId);
        OffsetSelector(tab.PageId);
        _toolbar.InvokePageChanged();
    }
}
