using Zorvel.Content.Ui;

namespace Zorvel.Content.Templates;

/// <summary>Fills the room that a column of shelves leaves below it: with the shop's counter and, where she fits, with Granny Bolt behind it.</summary>
internal sealed class CounterView : UiComponent, IResized
{
    /// <summary>From the floor to the top of what lies on it.</summary>
    private const float Height = 290;

    private const float Board = 84;
    private const float GrannyHeight = 450;
    private const float LeastScale = 0.8f;
    private const float Headroom = 34;

    private readonly RectNode _granny;
    private readonly RectNode _counter;

    public CounterView(Kit kit)
    {
        _granny = NarratorLayout.Granny(kit).Pinned(Anchor.Bottom, -34, Board - 10);
        _counter = new RectNode("Counter") { kit.Drawing("props/counter") }.Sized(1080, 460).Pinned(Anchor.Bottom, 0, Height - 360);
        Scene = new RectNode("Behind the shelves") { _granny, _counter }.Filling();
    }

    public RectNode Scene { get; }

    public void OnResized()
    {
        var room = Scene.Size.Y - Rect.Size.Y + Rect.Need<LayoutGroup>().Padding.Bottom;
        _counter.SetActive(room >= Height);
        var scale = (room - Board - Headroom) / GrannyHeight;
        _granny.SetActive(scale >= LeastScale);
        _granny.Scaled(Math.Clamp(scale, LeastScale, 1.25f));
    }
}
