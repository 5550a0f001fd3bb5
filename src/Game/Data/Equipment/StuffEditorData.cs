namespace Zorvel.Data;

/// <summary>Names a piece of equipment in a reward description.</summary>
public sealed class StuffEditorData
{
    public PlayerStuffType stuffType;
    public int rarityIndex;
}
