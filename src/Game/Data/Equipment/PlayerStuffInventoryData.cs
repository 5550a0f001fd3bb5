namespace Zorvel.Data;

/// <summary>The designs owned of one equipment kind.</summary>
public sealed class PlayerStuffInventoryData
{
    public PlayerStuffType StuffType;
    public int Amount;
}
