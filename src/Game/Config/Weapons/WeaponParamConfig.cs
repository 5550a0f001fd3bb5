namespace Zorvel.Config;

/// <summary>Price and strength of every weapon; the nth row of a kind holds its nth evolution level.</summary>
public sealed class WeaponParamConfig
{
    public List<WeaponData> Data = [];
}
