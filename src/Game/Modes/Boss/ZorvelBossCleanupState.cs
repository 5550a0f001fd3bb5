using Zorvel.Framework.States;

namespace Zorvel.Modes.Boss;

/// <summary>Takes the fight down when the mode is left.</summary>
public sealed class ZorvelBossCleanupState : State
{
    public override Task Enter() => Task.CompletedTask;
}
