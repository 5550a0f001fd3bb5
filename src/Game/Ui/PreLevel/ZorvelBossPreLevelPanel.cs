using Zorvel.Framework.Ui;
using Zorvel.Ui.Battle;

namespace Zorvel.Ui.PreLevel;

/// <summary>The home screen of the boss mode.</summary>
public sealed class ZorvelBossPreLevelPanel : SleepingWindow, IHomeScreen
{
    public required BlocksDragUI BlocksDragUI { get; init; }

    public required BaseButton BackButton { get; init; }

    public required StartButton StartButton { get; init; }

    public required LevelProgressBase LevelProgressBaseUI { get; init; }

    public required GetCoinsRewardButton GetCoinsRewardButton { get; init; }
}
