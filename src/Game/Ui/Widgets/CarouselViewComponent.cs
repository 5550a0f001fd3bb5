using System.Numerics;

namespace Zorvel.Ui.Widgets;

/// <summary>Pages through finished views.</summary>
public sealed class CarouselViewComponent : Carousel<CarouselData, CarouselCellComponent>;

/// <summary>Builds nothing: it adopts the view that its item carries.</summary>
public sealed class CarouselCellComponent : CarouselCell<CarouselData>
{
    public override void Refresh(CarouselData data)
    {
        if (data.Cell is not { } view)
            return;
        view.SetParent(Node);
        if (data.FillIn)
            view.OffsetMin = view.OffsetMax = Vector2.Zero;
        view.LocalPosition = Vector2.Zero;
        view.LocalScale = Vector2.One;
    }
}

/// <summary>One page of a carousel, with the finished view that it shows.</summary>
/// <param name="CellName">The page's caption.</param>
/// <param name="FillIn">Whether the view fills what its anchors span in the cell; otherwise it keeps its size.</param>
public sealed record CarouselData(int CellIndex, string CellName, bool FillIn, RectNode? Cell);
