/*
 * Fills the tower and hero configs with parameters taken from one shared value column, and reads
 * blocks and weapon looks row by row.
 */
using Zorvel.Config.Tables;
using Zorvel.Data;

namespace Zorvel.Config;

/// <summary>Reads the player's tower, the hero on it and the looks of its weapons.</summary>
internal static class TowerTables
{
    private const string ValueColumn = "PARAM_VALUE";

    public static TowerConfig ReadTower(ITableFiles files) => new()
    {
        BaseConfig = files.Open("tower/tower.csv").Parameters(new BaseTowerConfig(), ValueColumn),
        Blocks = files.Open("tower/blocks.csv").Read(row => row.Text("PICTURE")),
    };

    public static PlayerOnTowerConfig ReadHero(ITableFiles files) =>
        files.Open("tower/hero.csv").Parameters(new PlayerOnTowerConfig(), ValueColumn);

    public static WeaponConfigList ReadWeapons(ITableFiles files) => new(files.Open("tower/weapon-looks.csv").Read(ReadWeapon));

    private static WeaponConfig ReadWeapon(SheetRow row)
    {
        var (kind, templates) = (row.Word("WEAPON", WeaponWords.All), row.Texts("TEMPLATES"));
        // BULLETS_TO_SHOOT is read for the plasma gun alone; in the rows of other weapons the cell
        // has no effect here.
        return kind == WeaponType.PlasmaGun
            ? new PlasmaGunWeaponConfig(templates, row.Int("BULLETS_TO_SHOOT"))
            : new WeaponConfig(kind, templates);
    }
}
