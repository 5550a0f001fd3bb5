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

/// <summary>The layouts for few, more and many rewards.</summary>
public sealed record RewardsLayoutConfig(GameEventUILayoutData MinLayoutData, GameEventUILayoutData CenterLayoutData, GameEventUILayoutData MaxLayoutData)
{
    /// <summary>Each for exactly its number of views.</summary>
    public IReadOnlyList<GameEventUILayoutData> UniqueLayouts { get; init; } = [];

    public GameEventUILayoutData ResolveLayout(int elementsCount) =>
        UniqueLayouts.FirstOrDefault(layout => layout.ElementsCount == elementsCount)
        ?? (elementsCount <= MinLayoutData.ElementsCount ? MinLayoutData
            : elementsCount <= CenterLayoutData.ElementsCount ? CenterLayoutData
            : MaxLayoutData);
}

/// <summary>How a number of views lies on the grid.</summary>
/// <param name="ElementsCount">The most views that it serves.</param>
/// <param name="ConstraintCount">Views side by side.</param>
/// <param name="CellsScale">The size of a cell, as a part of the view's own.</param>
/// <param name="CellsOffset">The room between cells.</param>
/// <param name="HasNames">Whether the views have room to say what they are.</param>
public sealed record GameEventUILayoutData(int ElementsCount, int ConstraintCount, float CellsScale, Vector2 CellsOffset, bool HasNames = true);
