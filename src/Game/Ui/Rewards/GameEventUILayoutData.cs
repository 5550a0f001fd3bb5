using System.Numerics;

namespace Zorvel.Ui.Rewards;

/// <summary>How a number of views lies on the grid.</summary>
/// <param name="ElementsCount">The most views that it serves.</param>
/// <param name="ConstraintCount">Views side by side.</param>
/// <param name="CellsScale">The size of a cell, as a part of the view's own.</param>
/// <param name="CellsOffset">The room between cells.</param>
/// <param name="HasNames">Whether the views have room to say what they are.</param>
public sealed record GameEventUILayoutData(int ElementsCount, int ConstraintCount, float CellsScale, Vector2 CellsOffset, bool HasNames = true);
