using Zorvel.Framework.States;

namespace Zorvel.Modes.Boss;

/// <summary>Takes the fight down when the mode is left.</summary>
public sealed class ZorvelBossCleanupState(LevelCleaner cleaner) : State
{
    public override Task Enter()
    {
        cleaner.Clean(unload: true);
        return Task.CompletedTask;
    }
}
