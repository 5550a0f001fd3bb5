/*
 * Fills a GameBoostOfferConfig from one sheet of the offers document, where version 2, for
 * example, takes its values from the column PARAM_VALUE_2.
 */
namespace Zorvel.Config.Tables;

/// <summary>Reads when the game-speed boost is offered.</summary>
public sealed class GameBoostOfferConverter(ISheetSource sheets) : TableConverter<GameBoostOfferConfig>(sheets, "Game Boost param")
{
    private const string DEVELOPMENT_SHEET = "475422959";

    protected override async Task<GameBoostOfferConfig> Convert(int version) =>
        (await Read(SheetConst.OFFERS_ID, DEVELOPMENT_SHEET)).Parameters(new GameBoostOfferConfig(), version);
}
