using System.Numerics;
using Zorvel.Data;
using Zorvel.Framework.Ui;
using Zorvel.Services;
using Zorvel.Services.Audio;

namespace Zorvel.Ui.Toolbar;

/// <summary>A tab of the bottom toolbar.</summary>
public sealed class ToolbarItemBehaviour : UiComponent
{
    private const float SelectedHeight = 72;
    private const float DefaultHeight = 62;
    private const float SelectedScale = 1.3f;

    [Inject] private readonly IAudioService _audioService = null!;
    [Inject] private readonly ILocalization _localization = null!;

    private Tween? _highlight;
    private bool _isLocked;

    public required PageId PageId { get; init; }

    public required Button Button { get; init; }

    public required Image BackImage { get; init; }

    public required Sprite SelectedSprite { get; init; }

    public required Sprite DefaultSprite { get; init; }

    public required RectNode TabIcon { get; init; }

    public required Node LockIcon { get; init; }

    public required Label ToolBarName { get; init; }

    /// <summary>The mark of news.</summary>
    public required Node Notification { get; init; }

    /// <summary>Shines behind the icon while the tab is pointed out.</summary>
    public required Image IconGlow { get; init; }

    public bool IsSelected { get; private set; }

    public bool IsLocked
    {
        get => _isLocked;
        set
        {
            if (_isLocked == value)
                return;
            _isLocked = value;
            SetStateVisual(value);
        }
    }

    public void OnSelectedChanged(bool isSelected, float duration)
    {
        _highlight?.Kill(complete: true);
        var scale = isSelected ? SelectedScale : 1;
        Tween(TabIcon.TweenScale(scale, duration));
        Tween(TabIcon.TweenAnchoredY(isSelected ? SelectedHeight : DefaultHeight, duration));
        Tween(ToolBarName.Node.TweenScale(scale, duration));
        BackImage.Sprite = isSelected ? SelectedSprite : DefaultSprite;
        IsSelected = isSelected;

        static void Tween(Tween tween) => tween.Ease(Ease.InOutSine).InRealTime();
    }

    /// <summary>Lets the icon grow, shine and tremble for a moment.</summary>
    public void PlayHighlightAnimation()
    {
        _highlight?.Kill(complete: true);
        var glow = IconGlow.Node;
        _highlight = World.Tweens.Sequence()
            .Append(TabIcon.TweenScale(1.13f, 0.22f))
            .Join(glow.TweenScale(1, 0.35f))
            .Join(TabIcon.ShakeRotation(6, 1.2f, vibrato: 8).After(0.22f))
            .Wait(0.4f)
            .Append(glow.TweenScale(0, 0.2f))
            .Join(TabIcon.TweenScale(Vector2.One, 0.2f))
            .Of(this);
    }

    protected override void OnCreate()
    {
        IconGlow.Node.LocalScale = Vector2.Zero;
        ToolBarName.Text = _localization.Localize(NameOf(PageId));
        Button.Clicked += OnClick;
        SetStateVisual(_isLocked);
    }

    private static string NameOf(PageId page) => page switch
    {
        PageId.Inventory => Localization.Menu.HERO,
        PageId.Evolution => Localization.Menu.WEAPON,
        PageId.Battle => Localization.Menu.BATTLE,
        PageId.Events => Localization.Menu.BOSS,
        PageId.Shop => Localization.Menu.SHOP,
        _ => "",
    };

    private void SetStateVisual(bool isLocked)
    {
        TabIcon.SetActive(!isLocked);
        ToolBarName.Node.SetActive(!isLocked);
        LockIcon.SetActive(isLocked);
    }

    private void OnClick()
    {
        _audioService.PlaySound(IsLocked ? UISoundType.LockedElement : UISoundType.Tap);
        if (!IsLocked)
            return;
        LockIcon.KillTweens(complete: true);
        LockIcon.ShakeRotation(17, 0.23f, vibrato: 17, randomness: 20).BackAndForth(2);
    }
}
