using Zorvel.Data;
using Zorvel.Gameplay.Equipment;
using Zorvel.Gameplay.Weapons;
using Zorvel.Meta.Profile;
using Zorvel.Progress;
using Zorvel.Services;
using Zorvel.Services.Analytics;
using Zorvel.Services.Currencies;
using Zorvel.Services.Energy;

namespace Zorvel.DevTools;

/// <summary>Reads and changes any balance of the running mode. Of designs and details it shows the first kind, and changes all.</summary>
public sealed class AddResourcesAction(IGameModesService modes, ICommonProgress commonProgress)
{
    public long GetCurrentValue(CurrencyType type) => modes.RunningMachine() == null ? 0 : type switch
    {
        CurrencyType.Energy => modes.Need<ResourceSpawnService>().ResourceCount.Value,
        CurrencyType.PlayerStuff => modes.Need<StuffDesignsService>().GetAmount(PlayerStuffType.Weapon),
        CurrencyType.GunDetails => modes.Need<WeaponDetailsCurrencyService>().GetDetailsCount(WeaponType.Saw),
        CurrencyType.Exp => commonProgress.GetExpCount(),
        _ => Wallet(type).Amount,
    };

    /// <summary>A step that would go below zero changes nothing.</summary>
    public void Step(CurrencyType type, int amount)
    {
        if (modes.RunningMachine() != null && GetCurrentValue(type) + amount >= 0)
            Add(type, amount);
    }

    public void Set(CurrencyType type, int value)
    {
        if (modes.RunningMachine() == null)
            return;
        if (value <= 0 && type is (CurrencyType.PlayerStuff or CurrencyType.GunDetails))
            ChangeEachKind(type, static _ => 0);
        else if (Math.Max(value, 0) - GetCurrentValue(type) is var change and not 0)
            Add(type, change);
    }

    /// <summary>Those that the shop and the workshop take.</summary>
    public void ResetCurrencies()
    {
        CurrencyType[] types = [CurrencyType.Evolution, CurrencyType.HardCurrency, CurrencyType.Coins, CurrencyType.Dust, CurrencyType.BossKey];
        foreach (var type in types)
            Set(type, 0);
    }

    private void Add(CurrencyType type, long amount)
    {
        switch (type)
        {
            case CurrencyType.Energy: modes.Need<ResourceSpawnService>().AddResource((int)amount); break;
            case CurrencyType.PlayerStuff or CurrencyType.GunDetails: ChangeEachKind(type, count => int.CreateSaturating(Math.Max(0, count + amount))); break;
            case CurrencyType.Exp when amount < 0: commonProgress.ImplementExpCount((int)amount); break;
            case CurrencyType.Exp: modes.Need<ProfileService>().AddExp(PlaceType.Debug, (int)amount); break;
            case CurrencyType.Fuel: modes.Need<FuelCurrencyService>().Add(amount, FuelCurrencyIncomePlaces.Debug); break;
            default: Wallet(type).Add(amount); break;
        }
    }

    private void ChangeEachKind(CurrencyType type, Func<int, int> change)
    {
        if (type == CurrencyType.PlayerStuff)
        {
            var designs = modes.Need<StuffDesignsService>();
            foreach (var kind in designs.PlayerStuffTypes.Where(static kind => kind != PlayerStuffType.Random))
                designs.SetAmount(kind, change(designs.GetAmount(kind)));
            return;
        }
        var details = modes.Need<WeaponDetailsCurrencyService>();
        foreach (var kind in Enum.GetValues<WeaponType>())
            details.SetDetailsCount(kind, change(details.GetDetailsCount(kind)));
    }

    private BaseCurrencyService Wallet(CurrencyType type) => type switch
    {
        CurrencyType.Coins => modes.Need<GeneralCoinsService>(),
        CurrencyType.HardCurrency => modes.Need<HardCurrencyService>(),
        CurrencyType.BossKey => modes.Need<BossKeysCurrencyService>(),
        CurrencyType.Evolution => modes.Need<EvoCurrencyService>(),
        CurrencyType.Dust => modes.Need<DustCurrencyService>(),
        CurrencyType.Gears => modes.Need<GearsCurrencyService>(),
        CurrencyType.Fuel => modes.Need<FuelCurrencyService>(),
        CurrencyType.AdsTickets => modes.Need<AdsTicketsCurrencyService>(),
        _ => throw new ArgumentOutOfRangeException(nameof(type), type, null),
    };
}
