namespace Zorvel.DevTools;

/// <summary>Tells when the slider of its node is let go.</summary>
public sealed class SliderController : UiComponent, IPointerUp
{
    public event Action<float>? DragEnded;

    public void OnPointerUp(PointerEvent pointer) => DragEnded?.Invoke(Node.Need<Slider>().Value);
}
