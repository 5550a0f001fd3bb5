/*
 * Finds the growth rules of an equipment kind and lets them compute its effect. The converter
 * fills Data from the sheet's named rows, where one cell holds a whole WeaponRarityEffectContainer
 * as JSON. GetEffect then searches Data by StuffType and hands rarity and level to the container
 * found.
 */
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

    /// <summary>
    /// Takes the first match, so a second container of the same kind would have no effect.
    /// </summary>
    private WeaponRarityEffectContainer Container(PlayerStuffType stuffType) =>
        Data.Find(container => container.StuffType == stuffType)
        ?? throw new KeyNotFoundException($"No rarity effect is configured for {stuffType} equipment.");
}

/// <summary>The growth of an equipment effect from one level on.</summary>
public sealed class ChangeCoefContainer
{
    /// <summary>
    /// The rows must ascend by this level, as the gap to the next row tells how many levels a row
    /// covers: starts at 1 and 11 give the first row 10.
    /// </summary>
    public int ChangeCoefLevel;
    /// <summary>
    /// A passed row multiplies the effect by MultiplierCoef * levels^MagicCoef + 1; with 0.1, 5
    /// levels and an exponent of 1 that is 1.5.
    /// </summary>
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
        // Each version has its own column: version 2 reads PARAM_VALUE_2.
        var column = $"PARAM_VALUE_{version}";
        foreach (var (row, name) in sheet.Named(column))
        {
            // The name only decides whether a row is read; the equipment kind comes from StuffType
            // inside the JSON.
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
