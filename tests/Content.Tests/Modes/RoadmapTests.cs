using Zorvel.Meta.Roadmap;
using Zorvel.Services;
using Zorvel.Ui.PreLevel;

namespace Zorvel.Content.Tests.Modes;

public sealed class RoadmapTests
{
    [Fact]
    public void Levels_lie_behind_and_before_the_current_one()
    {
        using var game = new PlayedGame();
        game.PlayUntil("enters ZorvelGameLoopState");
        var roadmap = game.Get<RoadmapService>();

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

    [Fact]
    public void Levels_are_counted_by_tens() => Assert.Equal("City 3.3", LevelNumberUI.CalculateDifficultView(23, "City"));

    [Theory]
    [InlineData(500, true)]
    [InlineData(502, false)]
    public void The_hero_is_marked_on_the_map_only_while_it_has_his_island(int level, bool isMarked)
    {
        using var game = BossVisit.Start();
        game.Get<GeneralProgressService>().LevelShowNumber = level;

        game.Tap(game.Panel<OpenRoadMapButton>().RoadmapButton.Node.Name);
        game.Play(0.5f);

        Assert.Equal(isMarked, game.Panel<RoadmapScroller>().Marker.Node.IsActive);
    }
}
