using Zorvel.Config;
using Zorvel.Data;
using Zorvel.Framework.Builds;

namespace Zorvel.Services.Levels;

/// <summary>Gives the level sequence that the configuration chooses, or the testers' while their switch is on.</summary>
public sealed class LevelSequenceService(LevelSequenceList sequences, IConfigService config, IDebugSettings debugSettings)
{
    public LevelSequence Current() =>
        config.BossModeType == (int)BossModeType.InLevel && Chosen().WithBosses is { } withBosses ? withBosses.Value : Chosen();

    private LevelSequence Chosen() =>
        debugSettings.Get(DebugConst.LEVEL_SEQUENCE_KEY, false)
            ? sequences.Debug[0].LevelSequence
            : sequences.Current(config.LevelSequenceType);
}
