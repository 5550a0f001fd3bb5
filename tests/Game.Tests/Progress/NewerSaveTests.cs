using Newtonsoft.Json.Linq;
using Zorvel.Data;
using Zorvel.Framework.Startup;
using Zorvel.Progress;

namespace Zorvel.Tests.Progress;

/// <summary>Another machine may have a newer version of the game.</summary>
public sealed class NewerSaveTests : IDisposable
{
    private readonly SavedGame _game = new();

    public void Dispose() => _game.Dispose();

    [Theory]
    [InlineData("Hero", """{"IsMigration":true,"BackpackLevel":7,"Stuff":[{"stuffType":0,"levelNum":4,"isApplied":true,"rarityIndex":2,"Gem":{"Colour":3}},{"stuffType":9,"levelNum":5}],"Pets":[null,4],"Pet":"2027-01-02T03:04:05.0000000Z"}""")]
    [InlineData("Blocks", """{"IsMigration":true,"BlocksClassic":{"list":[{"blockLvl":1,"weaponData":{"weaponType":77,"level":2}},{"blockLvl":0,"weaponData":{"weaponType":1,"level":0,"Skin":2}}]}}""")]
    [InlineData("Weapon", """{"IsMigration":true,"Leveling":[{"Type":1,"Level":3},{"Type":77,"Level":9}],"KitClassic":{"currentKit":[1,77,3]}}""")]
    [InlineData("Shop", """{"PurchasesTotalAmount":4.99,"Passes":[1,2,{"End":7.5}],"TicketsOfferData":{"Colour":null}}""")]
    public void What_only_a_newer_version_knows_is_written_back_without_a_word(string key, string stored)
    {
        _game.Storage.Set(key, stored);
        _game.Begin();
        var section = _game.Sections.Single(section => section.ProgressType.ToString() == key);

        section.SaveData(true);

        AssertHolds(JToken.Parse(stored), JToken.Parse(_game.Storage.GetText(key)));
        Assert.False(Notices.Of(_game.World).HasNews);
        Assert.DoesNotContain(_game.Log, static line => line.Contains("[Error]"));
    }

    [Fact]
    public void What_the_game_has_changed_is_written_as_it_is_now()
    {
        _game.Storage.Set("Blocks", """{"IsMigration":true,"BlocksClassic":{"list":[{"weaponData":{"weaponType":77}}]}}""");
        _game.Storage.Set("Hero", """{"IsMigration":true,"Stuff":[{"stuffType":9}]}""");
        _game.Begin();
        var (blocks, hero) = (_game.Get<IBlocksProgress>(), _game.Get<IHeroProgress>());

        Assert.Null(blocks.Model.BlocksClassic.list[0].weaponData);
        blocks.Model.BlocksClassic.list[0].weaponData = new() { weaponType = WeaponType.Laser };
        blocks.SaveData(true);
        hero.AddStuff(new() { levelNum = 6 }, anyStuffWasGet: true);

        Assert.DoesNotContain("77", _game.Storage.GetText("Blocks"));
        Assert.Equal([9, 0], JObject.Parse(_game.Storage.GetText("Hero"))["Stuff"]!.Select(static item => (int)item["stuffType"]!));
    }

    /// <summary>Whatever else is written.</summary>
    private static void AssertHolds(JToken expected, JToken written)
    {
        if (expected is JObject members)
            Assert.All(members.Properties(), member => AssertHolds(member.Value, written[member.Name]!));
        else if (expected is JArray { First: JObject } entries)
            Assert.All(entries.Zip(written), static pair => AssertHolds(pair.First, pair.Second));
        else if (expected is JArray)
            Assert.Equal(expected.Select(static value => value.ToString()), written.Select(static value => value.ToString()));
        else
            Assert.Equal(expected.ToString(), written.ToString());
    }
}
