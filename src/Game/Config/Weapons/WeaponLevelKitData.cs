using Zorvel.Data;

namespace Zorvel.Config;

/// <summary>The close, medium and far weapon that open at one level.</summary>
public sealed class WeaponLevelKitData
{
    public int Level;
    public List<WeaponType> WeaponTypes = [];
}
