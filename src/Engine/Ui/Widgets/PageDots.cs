namespace Engine;

/// <summary>One dot for each cell of a carousel; a click on it turns to that page.</summary>
public sealed class PageDots(Carousel carousel, Func<RectNode> makeDot) : UiComponent
{
    private readonly List<PageDot> _dots = [];

    public IReadOnlyList<PageDot> Dots => _dots;

    /// <summary>What a click on a dot does.</summary>
    public void Click(int index) => carousel.ScrollTo(index);

    protected override void OnCreate()
    {
        carousel.Refilled += Refill;
        carousel.ActiveCellChanged += Show;
        Refill();
    }

    protected override void OnDestroy()
    {
        carousel.Refilled -= Refill;
        carousel.ActiveCellChanged -= Show;
    }

    private void Refill()
    {
        foreach (var dot in _dots)
            dot.Node.Destroy();
        _dots.Clear();
        for (var i = 0; i < carousel.Cells.Count; i++)
        {
            var dot = World.Scenes.Put(makeDot(), Node).Need<PageDot>();
            dot.Join(this, i);
            _dots.Add(dot);
        }
        Show(carousel.ActiveCell);
    }

    private void Show(int active)
    {
        foreach (var dot in _dots)
            dot.Mark?.SetActive(dot.Index == active);
    }
}

/// <summary>Stands for a page of a carousel and leads to it.</summary>
public class PageDot : UiComponent, IPointerClick
{
    private PageDots? _dots;

    public int Index { get; private set; }

    /// <summary>Shown while its page is in the middle.</summary>
    public Node? Mark { get; set; }

    public void OnPointerClick(PointerEvent pointer)
    {
        if (CanvasGroup.LetsReact(Node))
            _dots?.Click(Index);
    }

    internal void Join(PageDots dots, int index) => (_dots, Index) = (dots, index);
}
