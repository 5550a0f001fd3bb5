namespace Zorvel.Data;

/// <summary>How likely random weapon details are to be of each weapon kind.</summary>
public sealed class WeaponDetailsWeightData
{
    private const float StartWeight = 10f;

    public List<WeaponDetailWeight>? WeightsData;

    public void FirstInit() =>
        WeightsData = [.. WeaponTypes.All.Select(static type => new WeaponDetailWeight { WeaponType = type, Weight = StartWeight })];
}
