namespace Zorvel.Data;

/// <summary>The slot level of one equipment kind.</summary>
public sealed class PlayerStuffSlotData
{
    public PlayerStuffType StuffType;
    public int Level;
}
