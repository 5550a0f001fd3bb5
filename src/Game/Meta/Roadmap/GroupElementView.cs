namespace Zorvel.Meta.Roadmap;

/// <summary>One row of the road map: an island to the left or to the right, or the fog above the last one.</summary>
public sealed class GroupElementView : ListRow
{
    public required ElementView Left { get; init; }

    public required ElementView Right { get; init; }

    public required Node FogObject { get; init; }

    public ElementView ActiveCell { get; private set; } = null!;

    /// <summary>The islands lie on both sides in turn.</summary>
    /// <returns>The one that is shown; none in the fog.</returns>
    public ElementView? Choose(int row)
    {
        var (isFog, isLeft) = (row == 0, row % 2 == 0);
        ActiveCell = isLeft ? Left : Right;
        FogObject.SetActive(isFog);
        Left.Node.SetActive(!isFog && isLeft);
        Right.Node.SetActive(!isFog && !isLeft);
        return isFog ? null : ActiveCell;
    }
}
