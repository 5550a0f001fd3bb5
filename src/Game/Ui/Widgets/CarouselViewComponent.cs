namespace Zorvel.Ui.Widgets;

/// <summary>Pages through finished views.</summary>
public sealed class CarouselViewComponent : Carousel<CarouselData, CarouselCellComponent>;
