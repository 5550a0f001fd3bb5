using Zorvel.Data;
using Zorvel.Progress.Models;

namespace Zorvel.Progress;

/// <summary>The saved weapon levels, details and kits.</summary>
public interface IWeaponProgress : IPersistent
{
    WeaponModel Model { get; }
    void SetWeaponLevel(WeaponType type, int level, bool notify);
    int GetWeaponLevel(WeaponType weaponType);
    void SetDetailsCount(WeaponType type, int count, bool notify);
    int GetDetailsCount(WeaponType type);
    List<WeaponDetailWeight> GetWeaponDetailWeights();
}
