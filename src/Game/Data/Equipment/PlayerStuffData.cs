using Newtonsoft.Json;

namespace Zorvel.Data;

/// <summary>One piece of hero equipment; the equipment service links its two configurations after loading.</summary>
public sealed class PlayerStuffData
{
    [JsonIgnore]
    public PlayerStuffConfig? Config;

    [JsonIgnore]
    public IStuffEffects? RarityEffectParamConfigConfig;

    public PlayerStuffType stuffType;
    public int levelNum;
    public bool isApplied;
    public int rarityIndex;

    public long Effect() => EffectAt(levelNum - 1);

    public long GetEffectForNextLevel() => EffectAt(levelNum);

    public RarityConfig Rarity() => Config!.rarityParameters.configsList.GetConfig(rarityIndex);

    private long EffectAt(int level) => RarityEffectParamConfigConfig?.GetEffect(stuffType, rarityIndex, level) ?? 0;
}

/// <summary>Tells what equipment is worth; the designers' numbers answer.</summary>
public interface IStuffEffects
{
    /// <summary>What a piece adds to the hero; levels count from 0.</summary>
    long GetEffect(PlayerStuffType stuffType, int rarityIndex, int level);
}

/// <summary>The slot level of one equipment kind.</summary>
public sealed class PlayerStuffSlotData
{
    public PlayerStuffType StuffType;
    public int Level;
}

/// <summary>The designs owned of one equipment kind.</summary>
public sealed class PlayerStuffInventoryData
{
    public PlayerStuffType StuffType;
    public int Amount;
}

/// <summary>The form in which older versions saved the hero's equipment.</summary>
public sealed class PlayerStuffSetup
{
    public List<PlayerStuffData> List = [];
    public bool anyStuffWasGet;
}
