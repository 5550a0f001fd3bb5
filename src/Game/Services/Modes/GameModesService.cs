/*
 * Plain storage for the mode machines; each property is null until other code sets it.
 */
using Zorvel.Framework.States;

namespace Zorvel.Services;

public sealed class GameModesService : IGameModesService
{
    public ModeStateMachine? ZorvelStateMachine { get; set; }
    public ModeStateMachine? BossStateMachine { get; set; }
    public ContainerStateMachine? StoryStateMachine { get; set; }
}
