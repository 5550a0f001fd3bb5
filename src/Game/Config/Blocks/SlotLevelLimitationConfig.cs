namespace Zorvel.Config;

/// <summary>How far the equipment slots can be raised.</summary>
public sealed class SlotLevelLimitationConfig
{
    public List<SlotLevelLimitationData> Data = [];
}
