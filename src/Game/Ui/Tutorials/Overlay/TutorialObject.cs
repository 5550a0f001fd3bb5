/*
 * Keeps a light and a pointing hand on one button, wherever that button moves. ShowOnlyLightFrame
 * picks the button and must come first, Show adds the hand, and Hide forgets the button. In
 * between, LateUpdate places both again from the button's world bounds.
 */
using System.Numerics;

namespace Zorvel.Ui.Tutorials;

/// <summary>The hand of a lesson and the light behind its button. The hand comes from where there is room for it.</summary>
public sealed class TutorialObject : UiComponent, ILateUpdate
{
    private const float LightMargin = 130;
    private const float HandReach = 210;
    private const float SlantFromBelow = 38;
    private const float SlantFromAbove = 160;

    private RectNode? _button;

    /// <summary>Its zero is the tip of the finger.</summary>
    public required RectNode Hand { get; init; }

    public required RectNode LightFrame { get; init; }

    /// <summary>What the hand may cover, in the world.</summary>
    public Bounds HandBounds => Bounds.Around(Hand.PointToWorld(new(0, -HandReach / 2)), new Vector2(HandReach) * Rect.WorldScale);

    public void ShowOnlyLightFrame(RectNode button)
    {
        _button = button;
        LightFrame.SetActive(true);
        // Placed at once, not at the next frame, because HandBounds is read right afterwards to
        // keep the narrator off the hand, which is still hidden then.
        LateUpdate();
    }

    public void Show()
    {
        // Called again on each poll of a lesson, so the event is added only when the hand first
        // appears.
        if (Hand.ActiveSelf)
            return;
        Hand.SetActive(true);
        World.Events.Add("Hand", "points at", _button!.Name);
    }

    public void Hide()
    {
        _button = null;
        Hand.SetActive(false);
        LightFrame.SetActive(false);
    }

    public void LateUpdate()
    {
        if (!Exists(_button))
            return;
        var area = _button.WorldBounds;
        var button = new Bounds(Rect.FromWorld(area.Min), Rect.FromWorld(area.Max));
        (LightFrame.LocalPosition, LightFrame.Size) = (button.Center, button.Size * 1.4f + new Vector2(2 * LightMargin));
        var screen = Rect.LocalBounds;
        // The hand lies to the right unless it would cross the screen's edge. With a centre at
        // 400, a width of 200 and the edge at 540, 400 + 50 + 210 is 660, so side is -1 and the
        // scale mirrors it.
        var side = button.Center.X + button.Width / 4 + HandReach < screen.Right ? 1 : -1;
        var isFromBelow = button.Bottom - HandReach / 2 > screen.Bottom;
        Hand.LocalPosition = button.Center + button.Extents * new Vector2(side * 0.45f, isFromBelow ? -0.35f : 0.55f);
        Hand.LocalScale = new Vector2(side, 1);
        Hand.LocalRotation = side * (isFromBelow ? SlantFromBelow : SlantFromAbove);
    }
}
