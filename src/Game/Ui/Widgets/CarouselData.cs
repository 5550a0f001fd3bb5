namespace Zorvel.Ui.Widgets;

/// <summary>One page of a carousel, with the finished view that it shows.</summary>
/// <param name="CellName">The page's caption.</param>
/// <param name="FillIn">Whether the view fills what its anchors span in the cell; otherwise it keeps its size.</param>
public sealed record CarouselData(int CellIndex, string CellName, bool FillIn, RectNode? Cell);
