using Newtonsoft.Json;
using Newtonsoft.Json.Converters;
using Zorvel.Config.Tables;
using Zorvel.Data;

namespace Zorvel.Config;

/// <summary>How the effect of hero equipment grows with rarity and level.</summary>
public sealed class WeaponRarityEffectParamConfig : IStuffEffects, INeedsRows
{
    public List<WeaponRarityEffectContainer> Data = [];

    bool INeedsRows.HasRows => Data.Count > 0;

    public long GetEffect(PlayerStuffType stuffType, int rarityIndex, int level) =>
        Container(stuffType).Effect(rarityIndex, level);

    private WeaponRarityEffectContainer Container(PlayerStuffType stuffType) =>
        Data.Find(container => container.StuffType == stuffType)
        ?? throw new KeyNotFoundException($"No rarity effect is configured for {stuffType} equipment.");
}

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

/// <summary>The growth of an equipment effect from one level on.</summary>
public sealed class ChangeCoefContainer
{
    public int ChangeCoefLevel;
    public float MultiplierCoef;
    public float MagicCoef;
}

/// <summary>Reads how the effect of hero equipment grows with rarity and level.</summary>
public sealed class WeaponRarityEffectParamConverter(ISheetSource sheets)
    : SheetConverter<WeaponRarityEffectParamConfig>(sheets, "Weapon rarity effect param config", SheetConst.GAME_ID, "equipment-effects.csv", "612265532")
{
    private static readonly string[] Containers =
        ["ShotgunContainer", "GrenadeContainer", "TopClothesContainer", "BodyClothesContainer"];

    protected override WeaponRarityEffectParamConfig Convert(Sheet sheet, int version)
    {
        var config = new WeaponRarityEffectParamConfig();
        var column = $"PARAM_VALUE_{version}";
        foreach (var (row, name) in sheet.Named(column))
        {
            if (!Containers.Contains(name))
                row.Tolerable("PARAM_NAME", $"'{name}' is none of {string.Join(", ", Containers)}");
            else if (row.Json<WeaponRarityEffectContainer>(column) is { } container)
                config.Data.Add(container);
            else
                row.Tolerable(column, $"{name} is empty");
        }

        return config;
    }
}
