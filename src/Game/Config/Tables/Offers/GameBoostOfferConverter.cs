namespace Zorvel.Config.Tables;

/// <summary>Reads when the game-speed boost is offered.</summary>
public sealed class GameBoostOfferConverter(ISheetSource sheets) : TableConverter<GameBoostOfferConfig>(sheets)
{
    private const string DEVELOPMENT_SHEET = "475422959";

    protected override async Task<GameBoostOfferConfig> Convert(int version)
    {
        var sheet = await Read(SheetConst.OFFERS_ID, DEVELOPMENT_SHEET);
        var config = sheet.Parameters(new GameBoostOfferConfig(), version);
        Report("Game Boost param", version);
        return config;
    }
}
