namespace Engine;

/// <summary>A view that shows one row of a <see cref="RecyclingList"/> and later another.</summary>
public abstract class ListRow : UiComponent
{
    /// <summary>The row that it shows now.</summary>
    public int RowIndex { get; internal set; }
}
