/*
 * Fills a new ProfileConfig from the same parameter sheet that ProfileConverter starts with,
 * without reading the sheets of its nested parts.
 */
namespace Zorvel.Config.Tables;

/// <summary>Reads the single values of the player's profile.</summary>
public sealed class ProfileParamConverter(ISheetSource sheets) : TableConverter<ProfileConfig>(sheets)
{
    private const string DEVELOPMENT_SHEET = "661043887";

    protected override async Task<ProfileConfig> Convert(int version) =>
        (await Read(SheetConst.FEATURES_ID, DEVELOPMENT_SHEET)).Parameters(new ProfileConfig(), version);
}
