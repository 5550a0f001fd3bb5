/*
 * Shows gained experience as a rising "+N" after the rewards screen has been dealt with. Show
 * takes an idle element from the pool or spawns one, plays its tween and puts it back. An element
 * is in the pool only while it is idle, so calls that overlap each get their own. The parent
 * canvas is made with the first spawn and shared by all elements, and Dispose destroys it.
 */
using System.Numerics;
using Zorvel.Framework.Panels;
using Zorvel.Ui.Rewards;

namespace Zorvel.Meta.Profile;

public sealed class ExpRewardViewController(Template view, Container container, IUIFactory uiFactory, IRewardsScreen rewardsScreen)
    : IExpRewardViewController, IDisposable
{
    private const int SortingOrder = 15100;

    private readonly Stack<ExpRewardElementView> _pool = [];
    private Node? _expViewParent;

    public async Task Show(int expCount)
    {
        await rewardsScreen.UntilTaken();
        var element = _pool.TryPop(out var spare) ? spare : container.Spawn<ExpRewardElementView>(view, _expViewParent ??= CreateParent());
        element.Node.SetActive(true);
        // The tween climbs 100 from wherever the element stands, so without this reset a reused
        // one would start where its last flight ended.
        element.Node.LocalPosition = Vector2.Zero;
        await element.Play($"+{expCount}");
        // The element can be destroyed while its tween is awaited, as when Dispose takes down the
        // parent; it must then be neither touched nor pooled.
        if (!Exists(element))
            return;
        element.Node.SetActive(false);
        _pool.Push(element);
    }

    public void Dispose() => _expViewParent?.Destroy();

    private RectNode CreateParent()
    {
        var parent = new RectNode("[ExpRewardParent]") { new Canvas { StandsAlone = true, Order = SortingOrder } }.Filling();
        uiFactory.UIRoot.Add(parent);
        return parent;
    }
}

/// <summary>Lets gained experience rise as a number from the middle of the screen, above all panels, once the player has taken the rewards that are shown.</summary>
public interface IExpRewardViewController
{
    Task Show(int expCount);
}

/// <summary>A number of experience that swells, rises and fades.</summary>
public sealed class ExpRewardElementView : UiComponent
{
    public required Label Count { get; init; }

    public required CanvasGroup CanvasGroup { get; init; }

    public Tween Play(string count)
    {
        Count.Text = count;
        CanvasGroup.Alpha = 0.3f;
        // The last fade starts at 0.95 and takes 0.5, so it ends together with the rise at 1.45.
        return World.Tweens.Sequence().InRealTime().LinkedTo(this)
            .Insert(0, Rect.TweenAnchoredY(Rect.AnchoredPosition.Y + 100, 1.45f).Ease(Ease.InSine))
            .Insert(0, Node.Scaled(0.3f).TweenScale(1, 0.25f))
            .Insert(0, CanvasGroup.TweenAlpha(1, 0.2f))
            .Insert(0.95f, CanvasGroup.TweenAlpha(0.1f, 0.5f));
    }
}
