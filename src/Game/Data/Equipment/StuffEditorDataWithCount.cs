namespace Zorvel.Data;

/// <summary>Names an equipment kind in a reward description, with the least and greatest number of pieces.</summary>
public sealed class StuffEditorDataWithCount
{
    public PlayerStuffType stuffType;
    public Vector2Int Count;
}
