using Zorvel.Config.Tables;

namespace Zorvel.Config;

/// <summary>When the heal and bomb bubbles appear and what they do.</summary>
public sealed class BubbleBoosterConfig
{
    public int MaxBoosterForAttempt;
    public int MaxBoosterForAttempt_NoAds;
    public float DelayBetweenBoosterShow;
    public float ScreenTimeBoosterUI;
    public int BoosterHeal_Percent;
    public float BoosterHeal_InvulnerabilityTime;
    public float BoosterBomb_NoSpawnTime;
    public int BoosterBomb_TowerDamagePercent;
    public List<BubbleBoosterEnemiesGroup> BoosterBomb_EnemiesRequired = [];
    public float BoosterBomb_DistanceRequired;
    public float BoosterBomb_TimeRequired;
    public int ZeroBoosterCountCheck;
    public int ZeroBoosterCountCheck_NoAds;
    public int BoosterBomb_AmountInAttempt;
    public int BoosterHeal_AmountInAttempt;
    public int BoosterBomb_CanBeBombsInARow;

    /// <summary>Delivered, but nothing asks for it, so no table fills it.</summary>
    public int BoosterHeal_CanBeHealsInARow { get; set; }

    /// <summary>How many enemies bring the bomb in a stage; none if it never comes there.</summary>
    public int? EnemiesRequired(int stageIndex)
    {
        foreach (var group in BoosterBomb_EnemiesRequired)
        {
            if (group.StageIndex == stageIndex)
                return group.EnemiesRequired;
        }
        return null;
    }
}

/// <summary>How many enemies make the bomb bubble appear in one stage.</summary>
public sealed class BubbleBoosterEnemiesGroup
{
    public int EnemiesRequired = 10;
    public int StageIndex;
}

/// <summary>Reads when the heal and bomb bubbles appear and what they do.</summary>
public sealed class BubbleBoosterConfigConverter(ISheetSource sheets)
    : ParameterConverter<BubbleBoosterConfig>(sheets, null, SheetConst.FEATURES_ID, "bubble-boosters.csv", "842208592",
        nameof(BubbleBoosterConfig.BoosterBomb_EnemiesRequired));
