using Zorvel.Data;
using Zorvel.Gameplay.Weapons;
using Zorvel.Meta.Workshop;

namespace Zorvel.Balance;

/// <summary>Raises the weapons that are on sale in the next level, as far as what he has won pays for it.</summary>
internal sealed class WorkshopVisit(PlayedGame game)
{
    private readonly WeaponLevelingService _leveling = game.Get<WeaponLevelingService>();
    private readonly WorkshopService _workshop = game.Get<WorkshopService>();

    /// <param name="isRich">He is given whatever he lacks until all evolutions are open.</param>
    public void Spend(bool isRich)
    {
        // The weakest first, so that the gears are shared.
        var kit = game.Get<IWeaponKits>().ResolveKitIndependentOfOpen();
        while (kit.OrderBy(_leveling.GetGlobalWeaponLevel).Any(type => TryRaise(type, isRich)))
        {
        }
    }

    private bool TryRaise(WeaponType type, bool isRich)
    {
        if (isRich && _leveling.HasClosedEvolution(type))
            _leveling.AddCurrencyForUpdateIfNeed(type);
        return _workshop.TryUpgrade(type) != null;
    }
}
