using System.Globalization;
using Zorvel.Framework.Ui;

namespace Zorvel.Ui.Widgets;

/// <summary>A bubble that a button opens and closes. Left alone, it closes by itself.</summary>
public sealed class Tooltip : UiComponent
{
    private const float TOOLTIP_HIDE_DELAY = 3;

    private Tween? _motion;
    private bool _isOpen;

    public required BaseButton Toggle { get; init; }

    protected override void OnCreate()
    {
        Node.Scaled(0);
        Toggle.OnClicked += () => (_isOpen ? (Action)Close : Open)();
    }

    private void Open()
    {
        _isOpen = true;
        _motion?.Kill();
        _motion = World.Tweens.Sequence().LinkedTo(this)
            .Append(Node.TweenScale(1, 0.35f).Ease(Ease.OutBack))
            .Wait(TOOLTIP_HIDE_DELAY - 0.35f)
            .OnDone(Close);
    }

    private void Close()
    {
        _isOpen = false;
        _motion?.Kill();
        _motion = Node.TweenScale(0, 0.15f).Ease(Ease.OutCubic);
    }
}

/// <summary>One reward of a tooltip or preview: an icon and its count.</summary>
public sealed class TooltipElement : UiComponent
{
    public required Label Count { get; init; }

    /// <summary>Nothing is shown for none.</summary>
    public void UpdateCountAndActiveStatus(int count)
    {
        Node.SetActive(count != 0);
        Count.Text = count.ToString(CultureInfo.InvariantCulture);
    }
}
