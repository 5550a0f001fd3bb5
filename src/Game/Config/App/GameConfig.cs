using Zorvel.Config.Tables;

namespace Zorvel.Config;

/// <summary>The feature switches, where 1 means on, and the versions of the level and reward sequences.</summary>
public sealed class GameConfig
{
    public int StoryEnabled;
    public int DailyQuestEnabled;
    public int AuthorizationEnabled;
    public int LetterEnabled;
    public int StorageEnabled;
    public int EnergyLevelsEnabled;
    public int FuelEnabled;
    public int EnemyStageHpCoefEnabled;
    public int CheckpointEnabled;
    public int AdsTicketsEnabled;
    public int ExpEnabled;
    public int NarrativeTutorialEnabled;
    public int AdaptiveBalanceEnabled;
    public int LevelSequenceType;
    public int RewardSequenceType;
    public int BossModeType;
}

/// <summary>Reads the feature switches.</summary>
public sealed class GameConverter(ISheetSource sheets)
    : ParameterConverter<GameConfig>(sheets, null, SheetConst.GAME_ID, "game-switches.csv", "1069681571");
