namespace Engine;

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
