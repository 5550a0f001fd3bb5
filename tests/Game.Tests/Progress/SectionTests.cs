using Zorvel.Data;
using Zorvel.Progress;

namespace Zorvel.Tests.Progress;

public sealed class SectionTests : IDisposable
{
    private readonly SavedGame _game = new();

    public void Dispose() => _game.Dispose();

    [Fact]
    public void Too_many_items_lose_their_duplicates_but_never_what_is_worn()
    {
        var hero = _game.Get<IHeroProgress>();
        var saves = Count(hero);
        var worn = new PlayerStuffData { isApplied = true };
        hero.Model.Stuff.AddRange([.. Enumerable.Range(0, 1001).Select(_ => new PlayerStuffData()), worn]);

        hero.SaveData(true);

        Assert.Equal(2, hero.Model.Stuff.Count);
        Assert.Same(worn, hero.Model.Stuff[0]);
        Assert.Equal(2, saves());

        hero.OnDuplicatesRemoved += _ => hero.SaveData(true);
        hero.Model.Stuff.Clear();
        hero.Model.Stuff.AddRange(Enumerable.Range(0, 1001).Select(level => new PlayerStuffData { levelNum = level }));
        hero.SaveData(false);
        Assert.Equal(1001, hero.Model.Stuff.Count);
        Assert.Equal(3, saves());
    }

    [Fact]
    public void Currencies_that_are_not_stored_read_nothing_and_change_nothing()
    {
        var currencies = _game.Get<ICurrencyProgress>();
        var before = Json.Write(currencies.Model);
        var saves = Count(currencies);

        currencies.SetAmount(CurrencyType.Energy, 5, GameMode.Classic);

        Assert.Equal(0, currencies.GetAmount(CurrencyType.Energy, GameMode.Classic));
        Assert.Equal(before, Json.Write(currencies.Model));
        Assert.Equal(1, saves());
        currencies.SetAmount(CurrencyType.Coins, 6, GameMode.Boss);
        Assert.Equal((0, 6), (currencies.Model.CoinsLevel, currencies.Model.CoinsBoss));
    }

    [Fact]
    public void A_new_quest_day_starts_with_nothing_counted()
    {
        var quests = _game.Get<IDailyQuestProgress>();
        quests.CurrentQuestDay = 3;
        (quests.Model.RewardsViewedCount, quests.Model.DestroyedMobsCount) = (2, 9);
        quests.ActiveQuests = [new()];

        quests.ClearQuestsProgress(false);
        Assert.Equal((2, 0), (quests.Model.RewardsViewedCount, quests.Model.DestroyedMobsCount));
        quests.SetNextDay();

        Assert.Equal((4, 0, 0), (quests.CurrentQuestDay, quests.Model.RewardsViewedCount, quests.ActiveQuests.Count));
    }

    [Fact]
    public void A_listener_that_fails_does_not_keep_a_model_from_being_set()
    {
        var battle = _game.Get<IBattleProgress>();
        battle.OnDataUpdated += _ => throw new InvalidOperationException("full");
        var model = new BattleModel();

        battle.SetData(model, true);

        Assert.Same(model, battle.Model);
        Assert.Contains(_game.Log, line => line.Contains("BattleProgress] Error while trying to SetData: ") && line.Contains("full"));
    }

    private static Func<int> Count(IPersistent section)
    {
        var saves = 0;
        section.OnDataUpdated += _ => saves++;
        return () => saves;
    }
}
