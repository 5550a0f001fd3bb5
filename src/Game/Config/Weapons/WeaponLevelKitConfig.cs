using Zorvel.Config.Tables;
using Zorvel.Data;

namespace Zorvel.Config;

/// <summary>The weapon kits that open from level to level, and those given once all have opened.</summary>
public sealed class WeaponLevelKitConfig
{
    public List<WeaponLevelKitData> Kits = [];
    public List<WeaponLevelKitData> PreparedKits = [];
}

/// <summary>The close, medium and far weapon that open at one level.</summary>
public sealed class WeaponLevelKitData
{
    public int Level;
    public List<WeaponType> WeaponTypes = [];
}

/// <summary>Reads the weapon kits that open from level to level.</summary>
public sealed class WeaponLevelKitConverter(ISheetSource sheets) : TableConverter<WeaponLevelKitConfig>(sheets, "Weapon level kit config")
{
    private const string DEVELOPMENT_VERSION_1_SHEET = "935081046";
    private const string DEVELOPMENT_VERSION_2_SHEET = "1573990801";
    private const string PREPARED_DEVELOPMENT_VERSION_1_SHEET = "1558323563";
    private const string PREPARED_DEVELOPMENT_VERSION_2_SHEET = "608751825";

    protected override async Task<WeaponLevelKitConfig> Convert(int version) => new()
    {
        Kits = await ReadKits("weapon-kits.csv", version == 1 ? DEVELOPMENT_VERSION_1_SHEET : DEVELOPMENT_VERSION_2_SHEET),
        PreparedKits = await ReadKits(
            "prepared-weapon-kits.csv", version == 1 ? PREPARED_DEVELOPMENT_VERSION_1_SHEET : PREPARED_DEVELOPMENT_VERSION_2_SHEET),
    };

    private async Task<List<WeaponLevelKitData>> ReadKits(string file, string sheetId)
    {
        var sheet = await Read(SheetConst.LEVEL_ID, file, sheetId);
        return sheet.Read(row => new WeaponLevelKitData
        {
            Level = row.Int("Level"),
            WeaponTypes =
            [
                row.Word("Weapon_1", WeaponWords.All),
                row.Word("Weapon_2", WeaponWords.All),
                row.Word("Weapon_3", WeaponWords.All),
            ],
        });
    }
}
