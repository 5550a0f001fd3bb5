using Zorvel.Meta.Roadmap;

namespace Zorvel.Content.Tests.Modes;

public sealed class RoadmapTests
{
    [Fact]
    public void Levels_lie_behind_and_before_the_current_one()
    {
        using var game = new PlayedGame();
        game.PlayUntil("enters ZorvelGameLoopState");
        var roadmap = game.Get<IRoadmapService>();

        Assert.Equal((0, 1, 499), Count(1));
        Assert.Equal((6, 1, 493), Count(7));
        Assert.Equal((500, 0, 0), Count(501));
        Assert.All(roadmap.RoadmapDataList, static level => Assert.NotNull(level.Icon));

        (int Completed, int Current, int Locked) Count(int level)
        {
            roadmap.UpdateRoadmapData(level);
            var status = roadmap.RoadmapDataList.CountBy(static entry => entry.Status).ToDictionary();
            return (status.GetValueOrDefault(LevelStatus.Completed), status.GetValueOrDefault(LevelStatus.InProgress), status.GetValueOrDefault(LevelStatus.Locked));
        }
    }
}
