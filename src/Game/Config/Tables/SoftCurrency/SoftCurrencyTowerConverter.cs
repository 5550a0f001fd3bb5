namespace Zorvel.Config.Tables;

/// <summary>Reads the coins earned from enemy towers.</summary>
public sealed class SoftCurrencyTowerConverter(ISheetSource sheets) : TableConverter<SoftCurrencyTowerConfig>(sheets)
{
    private const string DEVELOPMENT_SHEET = "147040154";

    protected override async Task<SoftCurrencyTowerConfig> Convert(int version)
    {
        var sheet = await Read(SheetConst.GAME_ID, DEVELOPMENT_SHEET);
        var config = sheet.Parameters(new SoftCurrencyTowerConfig(), version,
            nameof(SoftCurrencyTowerConfig.TowerHealthForCoins),
            nameof(SoftCurrencyTowerConfig.TowerCalculationsType));
        Report("Soft currency tower config", version);
        return config;
    }
}
