using System.Numerics;

namespace Zorvel.Ui.Rewards;

/// <summary>Chooses the grid by the number of rewards on it.</summary>
public sealed class RewardsViewLayoutComponent : Component
{
    public required GridLayout GridLayout { get; init; }

    public required RewardsLayoutConfig LayoutConfig { get; init; }

    /// <summary>Of a view at full size; on the grid it takes that of a cell.</summary>
    public required Vector2 ViewSize { get; init; }

    /// <summary>Carries all views.</summary>
    public RectNode Root => GridLayout.Rect;

    /// <returns>The chosen layout.</returns>
    public GameEventUILayoutData Setup(int count)
    {
        var layout = LayoutConfig.ResolveLayout(count);
        GridLayout.Spacing = layout.CellsOffset;
        GridLayout.LimitCount = layout.ConstraintCount;
        GridLayout.CellSize = ViewSize * layout.CellsScale;
        return layout;
    }
}
