/*
 * Turns items into carousel cells: Make puts a cell under the carousel, then refreshes it.
 */
namespace Engine;

/// <summary>A carousel with one cell for each item.</summary>
public class Carousel<TData, TCell> : Carousel where TCell : CarouselCell<TData>, new()
{
    /// <summary>
    /// The spread makes all new cells before Fill destroys the old ones.
    /// </summary>
    public void Setup(IEnumerable<TData> items) => Fill([.. items.Select(Make)]);

    private TCell Make(TData item)
    {
        var cell = new TCell();
        World.Scenes.Put(new RectNode("Cell") { cell }.Sized(CellSize.X, CellSize.Y), Node);
        cell.Refresh(item);
        return cell;
    }
}
