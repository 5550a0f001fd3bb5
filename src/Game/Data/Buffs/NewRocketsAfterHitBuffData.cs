namespace Zorvel.Data;

/// <summary>How many small rockets leave an explosion, with what part of the large one's damage.</summary>
public sealed record NewRocketsAfterHitBuffData(int RocketsCount, float Damage) : BuffData
{
    protected override object[] Values(bool formatValue) => [RocketsCount];
}
