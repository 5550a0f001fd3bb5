namespace Engine;

/// <summary>Tells a <see cref="RecyclingList"/> what to show.</summary>
public interface IListSource
{
    int CountRows();

    /// <summary>The height of a row.</summary>
    float SizeOf(int row);

    /// <summary>The row, filled in; <see cref="RecyclingList.Take{T}"/> gives a used view or a new one.</summary>
    ListRow Show(int row);
}
