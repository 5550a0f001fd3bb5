/*
 * Collects the equipment containers of one balance sheet into a WeaponRarityEffectParamConfig,
 * each parsed from the JSON in the version's value column.
 */
using Zorvel.Data;

namespace Zorvel.Config.Tables;

/// <summary>Reads how the effect of hero equipment grows with rarity and level.</summary>
public sealed class WeaponRarityEffectParamConverter(ISheetSource sheets)
    : TableConverter<WeaponRarityEffectParamConfig>(sheets, "Weapon rarity effect param config")
{
    private const string DEVELOPMENT_SHEET = "612265532";

    private static readonly string[] Containers =
        ["ShotgunContainer", "GrenadeContainer", "TopClothesContainer", "BodyClothesContainer"];

    protected override async Task<WeaponRarityEffectParamConfig> Convert(int version)
    {
        var sheet = await Read(SheetConst.GAME_ID, DEVELOPMENT_SHEET);
        var config = new WeaponRarityEffectParamConfig();
        var column = $"PARAM_VALUE_{version}";
        // Named stops at the first row without a name. The name only admits a row and is not
        // stored, so Data follows sheet order and a repeated name adds a second container.
        foreach (var (row, name) in sheet.Named(column))
        {
            // The name is checked first, so the JSON of an unknown row is never parsed and cannot
            // fail the table.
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
