/*
 * Makes one limit per sheet row, translating the slot's word through SlotWords, and reports the
 * table once it has been read.
 */
using Zorvel.Shop;

namespace Zorvel.Config.Tables;

/// <summary>Reads how far the equipment slots can be raised.</summary>
public sealed class SlotLevelLimitationConfigConverter(ISheetSource sheets) : TableConverter<SlotLevelLimitationConfig>(sheets)
{
    private const string DEVELOPMENT_SHEET = "1060383801";

    /// <summary>
    /// The lookup heeds case, so "Weapon" is a key and "WEAPON" is not.
    /// </summary>
    private static readonly Dictionary<string, PlayerStuffType> SlotWords = new()
    {
        ["Weapon"] = PlayerStuffType.Weapon,
        ["Booster"] = PlayerStuffType.Booster,
        ["TopClothes"] = PlayerStuffType.TopClothes,
        ["BodyClothes"] = PlayerStuffType.BodyClothes,
    };

    /// <summary>
    /// The version goes only into the report; the columns "SLOT_TYPE" and "LIMITATION" are the same
    /// for all versions.
    /// </summary>
    protected override async Task<SlotLevelLimitationConfig> Convert(int version)
    {
        var sheet = await Read(SheetConst.GAME_ID, DEVELOPMENT_SHEET);
        var config = new SlotLevelLimitationConfig
        {
            Data = sheet.Read(row => new SlotLevelLimitationData
            {
                PlayerStuffType = row.Word("SLOT_TYPE", SlotWords),
                Level = row.Int("LIMITATION"),
            }),
        };
        Report("Slot level limitation config", version);
        return config;
    }
}
