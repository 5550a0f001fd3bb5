/*
 * Fills a new GameConfig from one parameter sheet, passing on the requested version; it adds no
 * values itself.
 */
namespace Zorvel.Config.Tables;

/// <summary>Reads the feature switches and sequence versions.</summary>
public sealed class GameConverter(ISheetSource sheets) : TableConverter<GameConfig>(sheets)
{
    private const string DEVELOPMENT_SHEET = "1069681571";

    protected override async Task<GameConfig> Convert(int version) =>
        (await Read(SheetConst.GAME_ID, DEVELOPMENT_SHEET)).Parameters(new GameConfig(), version);
}
