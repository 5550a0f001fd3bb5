namespace Zorvel.Data;

/// <summary>How likely a shot or salvo has so many more bullets or rockets.</summary>
public sealed record AdditionalChanceBuffData(float Chance, int Count) : BuffData
{
    protected override object[] Values(bool formatValue) => [Percents(Chance), Count];
}
