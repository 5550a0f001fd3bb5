using Zorvel.Modes.Boss;
using Zorvel.Modes.Classic;
using Zorvel.Modes.Story;

namespace Zorvel.Modes;

/// <summary>
/// The machines that run the game modes. Each is set while the scene of its mode is installed, and stays here,
/// stopped, after the mode was left.
/// </summary>
public interface IGameModesService
{
    ZorvelStateMachine? ZorvelStateMachine { get; set; }
    ZorvelBossStateMachine? BossStateMachine { get; set; }
    StoryStateMachine? StoryStateMachine { get; set; }
}
