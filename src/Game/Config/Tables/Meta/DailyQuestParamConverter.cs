namespace Zorvel.Config.Tables;

/// <summary>Reads when daily quests open and how their goals grow.</summary>
public sealed class DailyQuestParamConverter(ISheetSource sheets) : TableConverter<DailyQuestsParam>(sheets, "Daily quests param")
{
    private const string DEVELOPMENT_SHEET = "965082765";

    protected override async Task<DailyQuestsParam> Convert(int version) =>
        (await Read(SheetConst.FEATURES_ID, DEVELOPMENT_SHEET)).Parameters(new DailyQuestsParam(), "PARAM_VALUE");
}
