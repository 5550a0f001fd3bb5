using Zorvel.Framework.States;

namespace Zorvel.Modes.Classic;

/// <summary>Takes the level down when the mode is left.</summary>
public sealed class ZorvelOnlyCleanupState(LevelCleaner cleaner, LevelLoader loader) : State
{
    public override Task Enter()
    {
        cleaner.Clean(unload: true);
        loader.LeaveNextLevel();
        return Task.CompletedTask;
    }
}
