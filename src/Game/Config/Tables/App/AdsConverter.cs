/*
 * Fills a new RewardTimers from one parameter sheet and wraps it in an AdsConfig, so the sheet's
 * parameters name members of RewardTimers.
 */
namespace Zorvel.Config.Tables;

/// <summary>Reads how often rewards for watching ads come back.</summary>
public sealed class AdsConverter(ISheetSource sheets) : TableConverter<AdsConfig>(sheets, "Ads config")
{
    private const string DEVELOPMENT_SHEET = "1682911448";

    protected override async Task<AdsConfig> Convert(int version)
    {
        var sheet = await Read(SheetConst.GAME_ID, DEVELOPMENT_SHEET);
        return new AdsConfig { RewardTimers = sheet.Parameters(new RewardTimers(), version) };
    }
}
