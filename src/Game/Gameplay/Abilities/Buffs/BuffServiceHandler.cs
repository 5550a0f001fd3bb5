using Zorvel.Data;
using Zorvel.Framework.Extensions;
using Zorvel.Progress;

namespace Zorvel.Gameplay.Abilities.Buffs;

/// <summary>Keeps which buffs a mode's player owns and which offers he has had, and draws from what is left.</summary>
public sealed class BuffServiceHandler(GameMode gameMode, BuffConfigsList buffConfigs, IBuffsProgress buffsProgress)
{
    private BuffLevelData Saved => buffsProgress.Model.CurrentBuffLevelData(gameMode);

    public IEnumerable<BuffConfig> ConfigsOf(WeaponType weaponType) => buffConfigs.Buffs.Where(config => config.WeaponType == weaponType);

    public IReadOnlyList<BuffInstance> GetExistBuffs(WeaponType weaponType) => [.. ConfigsOf(weaponType).Select(Owned).OfType<BuffInstance>()];

    /// <summary>The lowest evolution level of a kind that may still bring an offer.</summary>
    public int GetNextLevel(WeaponType weaponType) => FindOffer(weaponType)?.levelIndex ?? 0;

    public void SetNextLevel(WeaponType weaponType, int levelIndex)
    {
        if (FindOffer(weaponType) is { } offer)
            offer.levelIndex = levelIndex;
        else
            Saved.savedBuffsOffers.Add(new BuffLevel { weaponType = weaponType, levelIndex = levelIndex });
        buffsProgress.SaveData(true);
    }

    /// <summary>Different buffs of a kind, each at the level after the owned one.</summary>
    public List<BuffInstance> Draw(WeaponType weaponType, int count, IEnumerable<BuffConfig> except)
    {
        var left = ConfigsOf(weaponType).Except(except)
            .Select(config => new BuffInstance(config, Owned(config)?.Level ?? 0))
            .Where(static next => next.LvlIndex <= next.Config.MaxLvlIndex)
            .ToList();
        var drawn = new List<BuffInstance>();
        while (drawn.Count < count && left.Count > 0)
        {
            drawn.Add(left[RandomExtensions.GetRandom(0, left.Count - 1)]);
            left.Remove(drawn[^1]);
        }
        return drawn;
    }

    /// <summary>False for a buff that is not in the table. Saved records of such buffs go with the next one that is kept.</summary>
    public bool TryKeep(BuffInstance buff)
    {
        if (!buffConfigs.Buffs.Contains(buff.Config))
            return false;
        Saved.currentLevelBuffs =
            [.. buffConfigs.Buffs.Select(config => config == buff.Config ? buff : Owned(config)).OfType<BuffInstance>().Select(RecordOf)];
        buffsProgress.SaveData(true);
        return true;
    }

    public void ClearStorage() => buffsProgress.ClearBuffs(gameMode);

    private static BuffSavedData RecordOf(BuffInstance buff) => new()
    {
        Id = buff.Config.ID, WeaponType = buff.Config.WeaponType, BuffType = buff.Config.BuffType, LevelIndex = buff.LvlIndex,
    };

    /// <summary>A table that was shortened leaves the player on its last level.</summary>
    private BuffInstance? Owned(BuffConfig config) =>
        Saved.currentLevelBuffs.Find(saved => saved.Id == config.ID) is { } record
            ? new BuffInstance(config, Math.Clamp(record.LevelIndex, 0, config.MaxLvlIndex))
            : null;

    private BuffLevel? FindOffer(WeaponType weaponType) => Saved.savedBuffsOffers.Find(offer => offer.weaponType == weaponType);
}
