using Zorvel.Data;
using Zorvel.Framework.Startup;
using Zorvel.Framework.States;
using Zorvel.Services;
using Zorvel.Services.Levels;

namespace Zorvel.Modes.Classic;

/// <summary>Gets the assets of the level into memory, and those of the next one on their way.</summary>
public sealed class ZorvelAddressableLevelCheckState(
    LevelLoader loader, LevelSequenceService levelSequenceService, GeneralProgressService generalProgressService) : State
{
    public override async Task Enter()
    {
        SetProgressText(LoadingTexts.START_LEVEL);
        await loader.Load(GetLevel(generalProgressService.LevelGlobalIndex), generalProgressService.LevelShowNumber);
        loader.LoadAhead(GetLevel(generalProgressService.LevelGlobalIndex + 1));
        StateMachine.EnterState<ZorvelLoadLevelState>();
    }

    private LevelConfig GetLevel(int index) => levelSequenceService.Current().GetClassicLevel(index).LevelConfig;
}
