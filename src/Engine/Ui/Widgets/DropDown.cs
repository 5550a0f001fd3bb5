using System.Numerics;

namespace Engine;

/// <summary>Shows the chosen one of several options; a click opens the list of them below, or above where there is more room.</summary>
/// <param name="caption">Shows the chosen option.</param>
/// <param name="makeOption">Makes a row of the open list from its text.</param>
public sealed class DropDown(Label caption, Func<string, RectNode> makeOption) : UiComponent, IPointerClick
{
    /// <summary>Above the panels around it.</summary>
    private const int ListOrder = 30000;

    /// <summary>A longer list scrolls.</summary>
    private const float LargestHeight = 600;

    private readonly List<string> _options = [];
    private int _value;
    private RectNode? _list;

    /// <summary>Raised with the index when another option is chosen, by the player or by code.</summary>
    public event Action<int>? Changed;

    public int Value
    {
        get => _value;
        set
        {
            value = Math.Clamp(value, 0, Math.Max(0, _options.Count - 1));
            if (_value == value)
                return;
            _value = value;
            Show();
            Changed?.Invoke(value);
        }
    }

    public bool IsOpen => _list != null;

    public void AddOptions(params IEnumerable<string> options)
    {
        _options.AddRange(options);
        Show();
    }

    /// <summary>Removes all options; the first one added next is chosen, and nobody is told.</summary>
    public void ClearOptions()
    {
        Close();
        _options.Clear();
        _value = 0;
        Show();
    }

    private void Open()
    {
        if (IsOpen || _options.Count == 0)
            return;
        var content = new RectNode("Options") { new ColumnGroup { ControlsWidth = true }, new ContentFitter { Height = true } }.AlongTop(0);
        content.Pivot = Anchor.Top;
        for (var i = 0; i < _options.Count; i++)
            content.Add(MakeRow(i));
        var window = new RectNode("Window") { new Image(), new RectClip(), new ScrollView(content), content };
        _list = World.Scenes.Put(
            new RectNode("Drop-down list")
            {
                new Canvas { StandsAlone = true, Order = ListOrder },
                new RayCaster(),
                new RectNode("Outside") { new Image(), new Button(Close) }.Sized(10_000, 10_000),
                window,
            }.Filling(), Node);
        Place(window, Math.Min(LargestHeight, content.Size.Y));
    }

    private void Close()
    {
        _list?.Destroy();
        _list = null;
    }

    void IPointerClick.OnPointerClick(PointerEvent pointer)
    {
        if (CanvasGroup.LetsReact(Node))
            Open();
    }

    protected override void OnDisable() => Close();

    private RectNode MakeRow(int index)
    {
        var row = makeOption(_options[index]);
        row.Add(new Button(() =>
        {
            Close();
            Value = index;
        }));
        return row;
    }

    private void Place(RectNode window, float height)
    {
        var view = World.Cameras.Main?.View ?? default;
        var opensUp = Rect.WorldBounds.Bottom - height * Node.WorldScale.Y < view.Bottom;
        var edge = opensUp ? Anchor.Top : Anchor.Bottom;
        window.AnchorMin = new Vector2(0, edge.Y);
        window.AnchorMax = new Vector2(1, edge.Y);
        window.Pivot = new Vector2(0.5f, 1 - edge.Y);
        window.ExtraSize = new Vector2(0, height);
        window.AnchoredPosition = Vector2.Zero;
    }

    private void Show() => caption.Text = _options.ElementAtOrDefault(_value) ?? "";
}
