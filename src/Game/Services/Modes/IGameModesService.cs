using Zorvel.Framework.States;

namespace Zorvel.Services;

/// <summary>
/// The machines that run the game modes. Each is set while the scene of its mode is installed, and stays here,
/// stopped, after the mode was left.
/// </summary>
public interface IGameModesService
{
    ModeStateMachine? ZorvelStateMachine { get; set; }
    ModeStateMachine? BossStateMachine { get; set; }
    ContainerStateMachine? StoryStateMachine { get; set; }
}
