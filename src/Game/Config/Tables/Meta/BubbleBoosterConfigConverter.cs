namespace Zorvel.Config.Tables;

/// <summary>Reads when the heal and bomb bubbles appear and what they do.</summary>
public sealed class BubbleBoosterConfigConverter(ISheetSource sheets) : TableConverter<BubbleBoosterConfig>(sheets)
{
    private const string DEVELOPMENT_SHEET = "842208592";

    protected override async Task<BubbleBoosterConfig> Convert(int version)
    {
        var sheet = await Read(SheetConst.FEATURES_ID, DEVELOPMENT_SHEET);
        return sheet.Parameters(
            new BubbleBoosterConfig(),
            version,
            nameof(BubbleBoosterConfig.BoosterBomb_EnemiesRequired));
    }
}
