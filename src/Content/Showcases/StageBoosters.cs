using Zorvel.Data;
using Zorvel.Gameplay.Abilities.Boosters;

namespace Zorvel.Content.Showcases;

/// <summary>Boosters of one strength, for whoever starts them.</summary>
internal sealed class StageBoosters : IBoosterService
{
    public void Add(BoosterType boosterType, BaseBoosterComponent boosterComponent)
    {
    }

    public float GetDamage(BoosterType boosterType, WeaponData weaponData) => 50;
}
