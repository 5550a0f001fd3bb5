using Zorvel.Data;

namespace Zorvel.Config;

/// <summary>How far the slot of one equipment kind can be raised.</summary>
public sealed class SlotLevelLimitationData
{
    public int Level;
    public PlayerStuffType PlayerStuffType;
}
