using System.Numerics;

namespace Zorvel.Ui.Widgets;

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
