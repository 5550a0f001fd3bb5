namespace Zorvel.Data;

/// <summary>The weapon kinds that have ever been in a kit.</summary>
public sealed class WeaponKitStatic
{
    public List<WeaponType> alreadyUsedTypes = [];
}
