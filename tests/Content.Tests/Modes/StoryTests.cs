using Zorvel.Framework.Panels;
using Zorvel.Modes.Story;
using Zorvel.Services;

namespace Zorvel.Content.Tests.Modes;

public sealed class StoryTests
{
    [Fact]
    public void The_intro_ends_by_itself_within_twenty_seconds_and_only_then_counts_as_seen()
    {
        using var game = new PlayedGame(lessons: ["intro"]);
        game.PlayUntil("StoryPanel shown");
        game.Play(17);
        Assert.False(game.Get<IGlobalRuntimeService>().IsStoryWasShown);

        game.PlayUntil("enters LoadZorvelState", 3);
        game.PlayUntil("enters ZorvelGameLoopState");

        Assert.True(game.Get<IGlobalRuntimeService>().IsStoryWasShown);
        Assert.False(game.Get<IPanelService>().IsPanelExist(PanelName.Story));
        Assert.DoesNotContain(game.World.Drawings.Loaded, static name => name.StartsWith("story/intro/"));
    }

    [Theory]
    [InlineData(0)]
    [InlineData(15)]
    public void Skipping_ends_it_within_a_frame_from_the_first_one_on(float seconds)
    {
        using var game = new PlayedGame(lessons: ["intro"]);
        game.PlayUntil("StoryPanel shown");
        game.Play(seconds);
        var skip = game.Panel<StoryPanel>().SkipButton;
        Assert.True(skip.IsVisibleAndInteractable);

        skip.Click();
        game.World.Frame();

        Assert.True(game.Get<IGlobalRuntimeService>().IsStoryWasShown);
        game.PlayUntil("enters ZorvelGameLoopState");
    }
}
