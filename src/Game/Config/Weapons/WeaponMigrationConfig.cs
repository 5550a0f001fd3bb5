using Zorvel.Config.Tables;

namespace Zorvel.Config;

/// <summary>What players of older versions get for their weapon levels.</summary>
public sealed class WeaponMigrationConfig : INeedsRows
{
    public List<WeaponMigrationData> Data = [];

    bool INeedsRows.HasRows => Data.Count > 0;
}

/// <summary>What players of older versions get for weapon levels in one range.</summary>
public sealed class WeaponMigrationData
{
    public int Gems;
    public int Level;
    public int[] Scope = [];
    public float Coef;
}

/// <summary>Reads what players of older versions get for their weapon levels.</summary>
public sealed class WeaponMigrationConverter(ISheetSource sheets)
    : SheetConverter<WeaponMigrationConfig>(sheets, "Weapon migration config", SheetConst.GAME_ID, "weapon-migration.csv", "266406009")
{
    protected override WeaponMigrationConfig Convert(Sheet sheet, int version) => new()
    {
        Data = sheet.Read(row => new WeaponMigrationData
        {
            Scope = row.Json<int[]>("SCOPE") ?? [],
            Level = row.Int("LEVEL"),
            Gems = row.Int("GEMS"),
            Coef = row.Text("COEF") == "-" ? 0 : row.Float("COEF"),
        }),
    };
}
