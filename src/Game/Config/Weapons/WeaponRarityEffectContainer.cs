using Newtonsoft.Json;
using Newtonsoft.Json.Converters;
using Zorvel.Data;

namespace Zorvel.Config;

/// <summary>How the effect of one equipment kind grows with rarity and level.</summary>
public sealed class WeaponRarityEffectContainer
{
    [JsonConverter(typeof(StringEnumConverter))]
    public PlayerStuffType StuffType;

    public int ChangeFormulaLevel;
    public float StartEffect;
    public float UpEffectCoefByLvl;
    public float EffectMultiplierByRarity;
    public List<ChangeCoefContainer> ChangeCoefContainers = [];

    /// <summary>The last row that starts at or below the level, or else the first.</summary>
    public int CoefIndex(int level) =>
        Math.Max(ChangeCoefContainers.FindLastIndex(row => row.ChangeCoefLevel <= level), 0);

    /// <summary>
    /// Grows by a fixed factor each level up to <see cref="ChangeFormulaLevel"/>,
    /// from there on by the rows of <see cref="ChangeCoefContainers"/>.
    /// </summary>
    public long Effect(int rarityIndex, int level)
    {
        var start = StartEffect * MathF.Pow(EffectMultiplierByRarity, rarityIndex);
        return level < ChangeFormulaLevel
            ? (long)(start * MathF.Pow(UpEffectCoefByLvl, level))
            : LateEffect(start, level);
    }

    private long LateEffect(float start, int level)
    {
        float effect = (long)(MathF.Pow(UpEffectCoefByLvl, ChangeFormulaLevel - 1) * start);
        var current = CoefIndex(level);
        for (var i = 0; i <= current; i++)
        {
            var row = ChangeCoefContainers[i];
            var levels = i < current
                ? ChangeCoefContainers[i + 1].ChangeCoefLevel - row.ChangeCoefLevel
                : LevelsInside(current, level);
            effect *= row.MultiplierCoef * MathF.Pow(levels, row.MagicCoef) + 1;
        }

        return (long)effect;
    }

    /// <summary>Only the first and the last row count the level they start at.</summary>
    private int LevelsInside(int index, int level)
    {
        var passed = level - ChangeCoefContainers[index].ChangeCoefLevel;
        return index == 0 || index == ChangeCoefContainers.Count - 1 ? passed + 1 : passed;
    }
}
