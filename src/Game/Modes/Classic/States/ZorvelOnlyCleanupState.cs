using Zorvel.Framework.States;

namespace Zorvel.Modes.Classic;

/// <summary>Takes the level down when the mode is left.</summary>
public sealed class ZorvelOnlyCleanupState(IZorvelRuntimeService runtimeService, ClassicLevelCleaner cleaner) : State
{
    public override Task Enter()
    {
        if (Exists(runtimeService.CurrentLvl))
            cleaner.Clean(unload: true);
        return Task.CompletedTask;
    }
}
