using Zorvel.Modes.Boss;
using Zorvel.Modes.Classic;
using Zorvel.Modes.Story;

namespace Zorvel.Modes;

public sealed class GameModesService : IGameModesService
{
    public ZorvelStateMachine? ZorvelStateMachine { get; set; }
    public ZorvelBossStateMachine? BossStateMachine { get; set; }
    public StoryStateMachine? StoryStateMachine { get; set; }
}
