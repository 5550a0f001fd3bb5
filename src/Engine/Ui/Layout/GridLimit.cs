namespace Engine;

/// <summary>What is fixed in a grid.</summary>
public enum GridLimit
{
    /// <summary>As many cells in a line as there is room for.</summary>
    None,
    Columns,
    Rows,
}
