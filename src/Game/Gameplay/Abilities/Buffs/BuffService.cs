/*
 * Decides when a weapon's evolution earns a buff offer, and brings owned buffs onto the weapons.
 * TryToShowBuffOffer draws cards from the handler, records the offer and waits for the choice,
 * while AddBuff saves a chosen buff and has the resolver apply it to the weapons of its kind.
 * ApplyWeaponBuff gives one weapon what its kind already owns. After Initialize, a buff raised by
 * weapon leveling is applied again too. What is owned and offered is kept by the handler, not
 * here.
 */
using Zorvel.Config;
using Zorvel.Data;
using Zorvel.Gameplay.Weapons;
using Zorvel.Services;

namespace Zorvel.Gameplay.Abilities.Buffs;

/// <summary>A buff that is owned, or on offer, at a level counted from 0.</summary>
public sealed record BuffInstance(BuffConfig Config, int LvlIndex)
{
    /// <summary>Counted from 1, as the player does.</summary>
    public int Level => LvlIndex + 1;

    /// <summary>Without what the level of the weapon kind adds.</summary>
    public BuffData Data => Config.GetBuffData(LvlIndex);
}

/// <inheritdoc/>
public sealed class BuffService(
    World world, BuffServiceHandler handler, WeaponConfigList weaponConfigs, ILocalization localization, IBuffChoice choice,
    BuffToWeaponResolver resolver, WeaponLevelingService weaponLevelingService) : IBuffService, IInitializable
{
    private const int RewardsGiveOutCount = 2;

    public event Action? OnBuffApplied;

    public void Initialize() => weaponLevelingService.OnBuffUpgraded += RefreshBuff;

    /// <summary>
    /// With a next level of 3 and a last level of 5, levels 3 to 5 pass, while 2 has had its chance
    /// and 6 does not exist.
    /// </summary>
    public bool IsEvoHasBuff(WeaponType weaponType, int weaponLvlIndex) =>
        weaponLvlIndex >= handler.GetNextLevel(weaponType) && weaponLvlIndex <= weaponConfigs.LastLevelByType(weaponType);

    public async Task<bool> TryToShowBuffOffer(WeaponType weaponType, int weaponLvlIndex)
    {
        if (!IsEvoHasBuff(weaponType, weaponLvlIndex))
            return false;
        var cards = GiveOutRewardBuffsInstances(weaponType);
        // Saved before the cards are shown, so that leaving during the choice does not bring the
        // same offer back. An offer at level 3 makes 4 the next, and lower levels that were
        // skipped are given up.
        handler.SetNextLevel(weaponType, weaponLvlIndex + 1);
        if (cards.Count > 0)
            await choice.Show(cards);
        // True says that the level's offer is used up, even if no buff was left to draw and no
        // cards were shown.
        return true;
    }

    public IReadOnlyList<BuffInstance> GiveOutRewardBuffsInstances(WeaponType weaponType) =>
        handler.Draw(weaponType, RewardsGiveOutCount, except: []);

    /// <summary>
    /// Cards already shown are left out of the draw, and old ones fill the places that it can't. If
    /// A and B were shown and just C is left, the result is C and B. An empty list comes back as it
    /// is.
    /// </summary>
    public IReadOnlyList<BuffInstance> GiveOutReroll(IReadOnlyList<BuffInstance> previous)
    {
        if (previous is not [var first, ..])
            return previous;
        var others = handler.Draw(first.Config.WeaponType, previous.Count, except: previous.Select(static card => card.Config));
        return [.. others, .. previous.Skip(others.Count)];
    }

    public void AddBuff(BuffInstance buff)
    {
        // A buff that the handler does not know is neither applied nor announced.
        if (!handler.TryKeep(buff))
            return;
        world.Events.Add(buff.Config.ID, "buff chosen", buff.Level);
        resolver.Process(buff);
        OnBuffApplied?.Invoke();
    }

    public void ApplyWeaponBuff(BlockWeapon weapon)
    {
        foreach (var buff in GetExistBuffs(weapon.WeaponType))
            resolver.Process(buff, weapon);
        OnBuffApplied?.Invoke();
    }

    public IReadOnlyList<BuffInstance> GetExistBuffs(WeaponType weaponType) => handler.GetExistBuffs(weaponType);

    /// <summary>
    /// 0 means not owned, since owned buffs count from 1.
    /// </summary>
    public int GetBuffLevel(WeaponType weaponType, BuffType buffType) => FindOwned(weaponType, buffType)?.Level ?? 0;

    /// <summary>
    /// Counts buffs, not levels: one that is owned is used, even if it could still rise.
    /// </summary>
    public bool HasUnusedBuff(WeaponType weaponType) => GetExistBuffs(weaponType).Count < handler.ConfigsOf(weaponType).Count();

    public string GetDescription(BuffInstance buff)
    {
        var config = buff.Config;
        var data = config.AffectedByGlobalLeveling ? resolver.GetImprovedData(buff) : buff.Data;
        return data.Format(localization.Localize(config.Description), config.ShowValuePerLevelInDescriptionWithoutFormat);
    }

    public Sprite? GetBuffIcon(WeaponType weaponType, BuffType buffType) =>
        handler.ConfigsOf(weaponType).FirstOrDefault(config => config.BuffType == buffType) is { } found ? world.Drawings[found.Icon].Whole : null;

    public void DeleteSave() => handler.ClearStorage();

    /// <summary>Lets the weapons feel what the level of their kind has added to a buff.</summary>
    private void RefreshBuff(WeaponType weaponType, BuffType buffType)
    {
        // A buff that is not owned needs nothing now, because the bonus is looked up whenever a
        // buff is applied.
        if (FindOwned(weaponType, buffType) is { } buff)
            resolver.Process(buff);
    }

    private BuffInstance? FindOwned(WeaponType weaponType, BuffType buffType) =>
        GetExistBuffs(weaponType).FirstOrDefault(buff => buff.Config.BuffType == buffType);
}

/// <summary>Lets the player take one of some cards.</summary>
public interface IBuffChoice
{
    /// <summary>Ends when he has taken one.</summary>
    /// <param name="cards">At least one, all of one weapon kind.</param>
    Task Show(IReadOnlyList<BuffInstance> cards);
}

/// <summary>Binds the buffs of one mode.</summary>
public sealed class BuffsInstaller(GameMode gameMode, ConfigAssets config) : IInstaller
{
    public void InstallBindings(Container container)
    {
        container.Bind<BuffServiceHandler>().With(gameMode, config.Buffs);
        container.Bind<BuffToWeaponResolver>();
        container.Bind<BuffService>();
    }
}
