/*
 * Makes one correction per sheet row, with the place translated through PlaceWords and the numbers
 * taken from the columns of the requested version.
 */
namespace Zorvel.Config.Tables;

/// <summary>Reads how the player's doings correct the difficulty.</summary>
public sealed class AdaptiveCorrectCoefConfigConverter(ISheetSource sheets)
    : TableConverter<AdaptiveCorrectCoefConfig>(sheets, "Adaptive correct coef config")
{
    private const string DEVELOPMENT_SHEET = "2142135973";

    /// <summary>
    /// The keys are the sheet's spelling and are matched with regard to case. A further place needs
    /// an entry here besides its enum member.
    /// </summary>
    private static readonly Dictionary<string, CorrectPlaceType> PlaceWords = new()
    {
        ["ADS"] = CorrectPlaceType.Ads,
        ["STAGE"] = CorrectPlaceType.Stage,
        ["SLOT_UPGRADE"] = CorrectPlaceType.SlotUpgrade,
        ["WEAPON_UPGRADE"] = CorrectPlaceType.WeaponUpgrade,
        ["RARITY_UPGRADE"] = CorrectPlaceType.RarityUpgrade,
        ["CHECKPOINT"] = CorrectPlaceType.Checkpoint,
    };

    /// <summary>
    /// For version 3 the numbers come from "Coef_3" and "Divider_3"; "Place" is the same for every
    /// version.
    /// </summary>
    protected override async Task<AdaptiveCorrectCoefConfig> Convert(int version)
    {
        var sheet = await Read(SheetConst.GAME_ID, DEVELOPMENT_SHEET);
        return new AdaptiveCorrectCoefConfig
        {
            AdaptiveCorrectCoefData = sheet.Read(row => new AdaptiveCorrectCoefData
            {
                CorrectPlaceType = row.Word("Place", PlaceWords),
                CoefValue = row.Float($"Coef_{version}"),
                Divider = row.Float($"Divider_{version}"),
            }),
        };
    }
}
