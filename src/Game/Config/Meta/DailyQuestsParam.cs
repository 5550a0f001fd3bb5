/*
 * Holds the numbers that govern when daily quests open and how large their goals get, and fills
 * them from one parameter sheet in a single Parameters call.
 */
using Zorvel.Config.Tables;

namespace Zorvel.Config;

/// <summary>When daily quests open and how their goals grow.</summary>
public sealed class DailyQuestsParam
{
    public int GoldMax;
    public int EnemyMax;
    public int EnergyMax;
    public int GrenadeMax;
    public int FarBoosterMax;
    public int CloseBoosterMax;
    public int MediumBoosterMax;
    public int DailyQuestsAfterLevel;
    public int DailyQuestsAfterStage;
    public int DailyQuestGoalDivider;
    public int DailyQuestGoalWeaponDivider;
    public int DailyQuestGoalGoldDivider;
    public int DailyQuestGoalGrenadeDivider;
    public int DailyQuestGoalEnergyDivider;
    public float FormulaAdditionalValue;
}

/// <summary>Reads when daily quests open and how their goals grow.</summary>
public sealed class DailyQuestParamConverter(ISheetSource sheets)
    : SheetConverter<DailyQuestsParam>(sheets, "Daily quests param", SheetConst.FEATURES_ID, "daily-quest-goals.csv", "965082765")
{
    /// <summary>
    /// The values come from the fixed column PARAM_VALUE, where other converters pass the version
    /// to Parameters; the version therefore changes nothing here.
    /// </summary>
    protected override DailyQuestsParam Convert(Sheet sheet, int version) => sheet.Parameters(new DailyQuestsParam(), "PARAM_VALUE");
}
