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
