using Zorvel.Config;
using Zorvel.Data;
using Zorvel.Framework.Extensions;
using Zorvel.Gameplay.Stats;
using Zorvel.Gameplay.Weapons;
using Zorvel.Services.Audio;
using Zorvel.Services.Energy;

namespace Zorvel.Gameplay.Abilities.Boosters;

/// <summary>How hard boosters hit; all that a weapon needs to know of them.</summary>
public interface IBoosterDamage
{
    /// <summary>What one hit of a booster deals, given the weapon that carries it.</summary>
    float GetDamage(BoosterType boosterType, WeaponData weaponData);

    /// <summary>The same without the factor that makes a booster stronger than its weapon.</summary>
    float GetWeaponDamage(BoosterType boosterType, WeaponData weaponData);
}

/// <summary>Runs the boosters that the player buys in one mode, and knows what they cost and deal.</summary>
public interface IBoosterService : IBoosterDamage
{
    /// <summary>Whether a kind has a weapon left; for each kind that ever had one.</summary>
    event Action<BoosterType, bool>? OnBoosterAvailabilityUpdated;

    event Action<BoosterType>? OnBoosterActivated;

    /// <summary>Makes a weapon answer to a kind of booster.</summary>
    void Add(BoosterType boosterType, BaseBoosterComponent boosterComponent);

    /// <summary>Starts all weapons of the kind, which is paid for already, and ends with the last of them.</summary>
    Task ActivateBooster(BoosterType boosterType);

    Stat<float> GetPriceStat(BoosterType boosterType);

    /// <summary>In whole units of energy; halves go to the even one.</summary>
    int GetPriceStatValue(BoosterType boosterType);

    bool CanBuyBooster(BoosterType boosterType);

    bool AnyBoosterExist(BoosterType boosterType);

    void UpdateBoostersAvailability();

    void AddPriceModifier(BoosterType boosterType, IModifier<float> modifier);

    void AddDamageModifier(BoosterType boosterType, IModifier<float> modifier);

    /// <summary>Forgets the weapons and buffs of a battle; the next tower brings them again.</summary>
    void Cleanup();
}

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

/// <summary>What one kind of booster costs, and what buffs have done to its damage.</summary>
internal sealed class BoosterStats(float price)
{
    private readonly List<IModifier<float>> _modifiers = [];

    public Stat<float> Price { get; } = new(price);

    public void AddModifier(IModifier<float> modifier)
    {
        _modifiers.RemoveAll(known => known.NeedReplace && known.GetType() == modifier.GetType());
        _modifiers.Add(modifier);
    }

    public float Modify(float damage)
    {
        foreach (var modifier in _modifiers)
            modifier.Modify(ref damage);
        return damage;
    }

    public void ClearModifiers()
    {
        _modifiers.Clear();
        Price.ClearModifiers();
    }
}

/// <summary>What is heard once for a bought booster, however many weapons take part in it.</summary>
public sealed class BoosterSounds(IAudioService audioService, WeaponLoopSounds loopSounds)
{
    public void Start(BoosterType boosterType)
    {
        switch (boosterType)
        {
            case BoosterType.SawBoost: Play(WeaponSoundType.SawSpecial); break;
            case BoosterType.ShockerBooster: Play(WeaponSoundType.ShockerBoosterAdditional); break;
            case BoosterType.Grenade: Play(WeaponSoundType.Grenade); break;
            case BoosterType.MachineGunBoost: loopSounds.MachineGunAudioController.ChangeMachineGunBoosterState(true); break;
        }
    }

    public void Stop(BoosterType boosterType)
    {
        switch (boosterType)
        {
            case BoosterType.MachineGunBoost: loopSounds.MachineGunAudioController.ChangeMachineGunBoosterState(false); break;
            case BoosterType.CryoFlameBooster: loopSounds.CryoFlameAudioController.ChangeBoosterState(false); break;
            case BoosterType.FlamethrowerBoost: loopSounds.FlamethrowerAudioController.ChangeFlamethrowerBoosterState(false); break;
        }
    }

    private void Play(WeaponSoundType sound) => audioService.PlaySound(sound, mixerType: MixerType.Skills);
}

/// <summary>Binds the boosters' services, which each mode has for itself.</summary>
public sealed class ModeBoostersInstaller : IInstaller
{
    public void InstallBindings(Container container)
    {
        container.Bind<BoosterSounds>();
        container.Bind<BoosterService>();
    }
}
