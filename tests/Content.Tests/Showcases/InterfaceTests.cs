using Zorvel.Content.Showcases;
using Zorvel.Content.Tests.Modes;

namespace Zorvel.Content.Tests.Showcases;

public class InterfaceTests
{
    [Fact]
    public void A_player_can_use_every_piece_of_the_kit()
    {
        using var world = new World(new WorldOptions { Content = typeof(Showcase).Assembly, CacheFolder = PlayedGame.Cache });
        var happened = new List<string>();
        world.Scenes.Open("Interface", new InterfaceShowcase().Build(world));
        world.Events.Written += line => happened.Add(line.Happened);
        var hand = new PlayerHand(world);

        hand.Tap("UPGRADE");
        hand.Tap("Close");
        hand.Drag("Row ROOF BAT", "Row BLASTER");
        hand.Tap("250");
        hand.Tap("Your name");
        hand.Type("Zoe");
        hand.Tap("Choice");
        hand.Tap("日本語");

        Assert.Equal(["upgrade", "closed", "CAPTAIN bought"], happened);
        Assert.Equal("Zoe", world.Scenes.Find<TextField>()!.Text);
        Assert.Equal(2, world.Scenes.Find<DropDown>()!.Value);
    }
}
