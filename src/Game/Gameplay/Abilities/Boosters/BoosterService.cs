using Zorvel.Config;
using Zorvel.Data;
using Zorvel.Framework.Extensions;
using Zorvel.Gameplay.Abilities.Energy;
using Zorvel.Gameplay.Stats;
using Zorvel.Gameplay.Weapons;

namespace Zorvel.Gameplay.Abilities.Boosters;

/// <inheritdoc cref="IBoosterService"/>
public sealed class BoosterService(
    World world, BoosterSounds sounds, ResourceSpawnService spawnService, WeaponConfigService weaponConfigService,
    WeaponWorth weaponWorth, WeaponLevelingService levelingService) : IBoosterService
{
    private const float GrenadePrice = 2;
    private const float SecondsBetweenPlasmaGuns = 0.1f;

    private readonly Dictionary<BoosterType, List<BaseBoosterComponent>> _boosters = [];

    private readonly Dictionary<BoosterType, BoosterStats> _boosterStats = Enum.GetValues<BoosterType>()
        .Where(static type => type != BoosterType.None)
        .ToDictionary(static type => type, type => new BoosterStats(
            type == BoosterType.Grenade ? GrenadePrice : weaponConfigService.GetWeaponBoosterData(type.ToWeaponType()).AbilityCost));

    public event Action<BoosterType, bool>? OnBoosterAvailabilityUpdated;

    public event Action<BoosterType>? OnBoosterActivated;

    public void Add(BoosterType boosterType, BaseBoosterComponent boosterComponent)
    {
        _boosters.TryAdd(boosterType, []);
        _boosters[boosterType].Add(boosterComponent);
    }

    public async Task ActivateBooster(BoosterType boosterType)
    {
        world.Events.Add("Booster", "activated", boosterType.ToString());
        OnBoosterActivated?.Invoke(boosterType);
        sounds.Start(boosterType);
        if (boosterType == BoosterType.PlasmaGunBooster)
            await ActivateInTurn(boosterType);
        else
            await Task.WhenAll(Living(boosterType).ConvertAll(booster => booster.Activate(boosterType)));
        sounds.Stop(boosterType);
    }

    public Stat<float> GetPriceStat(BoosterType boosterType) => _boosterStats[boosterType].Price;

    public int GetPriceStatValue(BoosterType boosterType) => (int)MathF.Round(GetPriceStat(boosterType).Value);

    public bool CanBuyBooster(BoosterType boosterType) => spawnService.HasResourceForSpawn(GetPriceStatValue(boosterType));

    public bool AnyBoosterExist(BoosterType boosterType) => Living(boosterType).Count > 0;

    public void UpdateBoostersAvailability()
    {
        foreach (var boosterType in _boosters.Keys)
            OnBoosterAvailabilityUpdated?.Invoke(boosterType, AnyBoosterExist(boosterType));
    }

    public void AddPriceModifier(BoosterType boosterType, IModifier<float> modifier) =>
        _boosterStats.GetValueOrDefault(boosterType)?.Price.AddModifier(modifier);

    public void AddDamageModifier(BoosterType boosterType, IModifier<float> modifier) =>
        _boosterStats.GetValueOrDefault(boosterType)?.AddModifier(modifier);

    public float GetDamage(BoosterType boosterType, WeaponData weaponData) => _boosterStats[boosterType].Modify(
        BaseAttack(weaponData) * weaponConfigService.GetWeaponBoosterData(boosterType.ToWeaponType()).BoosterCoef);

    public float GetWeaponDamage(BoosterType boosterType, WeaponData weaponData) => _boosterStats[boosterType].Modify(BaseAttack(weaponData));

    public void Cleanup()
    {
        foreach (var boosters in _boosters.Values)
            boosters.Clear();
        foreach (var stats in _boosterStats.Values)
            stats.ClearModifiers();
    }

    private float BaseAttack(WeaponData weaponData) =>
        weaponWorth.GetBaseEvoAttackByWeapon(weaponData) + levelingService.GetAdditionalBaseAttackValue(weaponData.weaponType);

    private List<BaseBoosterComponent> Living(BoosterType boosterType) =>
        _boosters.GetValueOrDefault(boosterType)?.FindAll(static booster => Exists(booster)) ?? [];

    /// <summary>One whose weapon is lost, or whose battle ends, before its turn is left out.</summary>
    private async Task ActivateInTurn(BoosterType boosterType)
    {
        var waiting = Living(boosterType);
        waiting.Shuffle();
        foreach (var booster in waiting.Where(booster => Living(boosterType).Contains(booster)))
        {
            await booster.Activate(boosterType);
            await world.Waits.Seconds(SecondsBetweenPlasmaGuns);
        }
    }
}
