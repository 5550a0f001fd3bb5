namespace Zorvel.DevTools;

/// <summary>Shrinks its node while it is pressed.</summary>
public sealed class DebugPressableComponent : UiComponent, IPointerDown, IPointerUp
{
    private const float DURATION = 0.1f;
    private const float PressedScale = 0.9f;

    public void OnPointerDown(PointerEvent pointer) => Node.TweenScale(PressedScale, DURATION).InRealTime();

    public void OnPointerUp(PointerEvent pointer) => Node.TweenScale(1, DURATION).InRealTime();
}
