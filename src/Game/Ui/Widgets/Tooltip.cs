using Zorvel.Framework.Ui;

namespace Zorvel.Ui.Widgets;

/// <summary>A bubble that a button opens and closes. Left alone, it closes by itself.</summary>
public sealed class Tooltip : UiComponent
{
    private const float TOOLTIP_HIDE_DELAY = 3;

    private Tween? _motion;

    public required BaseButton Toggle { get; init; }

    public bool IsOpen { get; private set; }

    protected override void OnCreate()
    {
        Node.Scaled(0);
        Toggle.OnClicked += () => (IsOpen ? (Action)Close : Open)();
    }

    private void Open()
    {
        IsOpen = true;
        _motion?.Kill();
        _motion = World.Tweens.Sequence().LinkedTo(this)
            .Append(Node.TweenScale(1, 0.35f).Ease(Ease.OutBack))
            .Wait(TOOLTIP_HIDE_DELAY - 0.35f)
            .OnDone(Close);
    }

    private void Close()
    {
        IsOpen = false;
        _motion?.Kill();
        _motion = Node.TweenScale(0, 0.15f).Ease(Ease.OutCubic);
    }
}
