using System.Globalization;
using Zorvel.Content.Tests.Modes;
using Zorvel.Data;
using Zorvel.Gameplay.Equipment;
using Zorvel.Gameplay.Weapons;
using Zorvel.Meta.Profile;
using Zorvel.Progress;
using Zorvel.Services;
using Zorvel.Services.Currencies;
using Zorvel.Shop.Portals;
using Zorvel.Shop.Window;

namespace Zorvel.Content.Tests.Shop;

public sealed class PortalTests : IDisposable
{
    private readonly Customer _customer = new();
    private readonly int _piecesAtFirst;

    public PortalTests()
    {
        _piecesAtFirst = Game.Get<IHeroProgress>().Model.Stuff.Count;
        Gems.Amount = 0;
        Tap("Tab Shop");
        Tap("Page portals");
    }

    private PlayedGame Game => _customer.Game;

    private HardCurrencyService Gems => Game.Get<HardCurrencyService>();

    private List<PlayerStuffData> Won => [.. Game.Get<IHeroProgress>().Model.Stuff.Skip(_piecesAtFirst)];

    private ShopPortalView Card => Game.Panel<ShopPortalView>();

    private List<LootView> Shown => [.. Card.RewardWindow.Reveal.Views.Where(view => view.Node.IsActive)];

    public void Dispose() => _customer.Dispose();

    [Fact]
    public void Ten_thousand_rolls_match_the_odds_that_the_window_names()
    {
        const int rolls = 10_000;
        SetLevel(3, needs: rolls + 1);
        Tap("Chances");

        var found = Game.Get<LootBoxService>().RollStuff(rolls, null);

        Assert.All(Card.ChancesWindow.Rows, (row, rarity) =>
        {
            var odds = double.Parse(row.ChanceText.Text.TrimEnd('%'), CultureInfo.InvariantCulture) / 100;
            Assert.Equal(odds * rolls, found.Count(piece => piece.rarityIndex == rarity), tolerance: 3.5 * Math.Sqrt(rolls * odds * (1 - odds)));
        });
    }

    [Fact]
    public void Equal_battles_are_not_followed_by_equal_rolls()
    {
        const int rolls = 20;
        SetLevel(3, needs: 2 * rolls + 1);

        Assert.NotEqual(RollAfterGivingUp(), RollAfterGivingUp());

        List<(PlayerStuffType, int)> RollAfterGivingUp()
        {
            Game.StartBattle();
            Game.Get<EndAttemptService>().EndAttempt();
            Game.GoHome();
            return Game.Get<LootBoxService>().RollStuff(rolls, null).ConvertAll(piece => (piece.stuffType, piece.rarityIndex));
        }
    }

    [Fact]
    public void A_rarity_that_a_level_does_not_list_has_no_odds_there()
    {
        Game.Get<LootBoxChancesConfig>().LevelChancesList[1].Chances.RemoveRange(1, 10);
        Tap("Chances");
        Tap("Higher level");

        Assert.Equal([" 100%", .. Enumerable.Repeat(" 0%", 10)], Card.ChancesWindow.Rows.Select(row => row.ChanceText.Text));
    }

    [Fact]
    public void A_roll_of_a_thousand_loses_none_shows_the_twenty_rarest_and_saves_only_a_few_times()
    {
        Give(22_000);
        SetLevel(10, needs: 1);
        var (before, dust) = (Game.Events.Count, Game.Get<DustCurrencyService>().Amount);
        List<PlayerStuffData> sold = [];
        Game.Get<IHeroProgress>().OnDuplicatesRemoved += sold.AddRange;
        Tap("Roll big");
        Game.PlayUntil("Portal revealed", 30);

        Assert.Equal((1000, 0), (Won.Count + sold.Count, Gems.Amount));
        Assert.InRange(Game.Get<DustCurrencyService>().Amount - dust, sold.Count, long.MaxValue);
        Assert.Equal(
            Won.Concat(sold).OrderByDescending(piece => piece.rarityIndex).Take(20).Select(piece => Game.World.Drawings[piece.Rarity().back].Whole),
            Shown.Select(view => view.Back.Picture.Sprite));
        Assert.True(Card.RewardWindow.SurplusText.Node.IsActive);
        Assert.Contains($"{sold.Count} duplicates were sold for {Game.Get<DustCurrencyService>().Amount - dust} dust", Card.RewardWindow.SurplusText.Text);
        Assert.Contains("980", Card.RewardWindow.MoreText.Text);
        Assert.InRange(Game.Events.Skip(before).Count(line => line.EndsWith(" saved")), 1, 30);
    }

    [Theory]
    [InlineData(ItemRarity.Unique)]
    [InlineData(ItemRarity.Epic)]
    public void A_rarity_has_one_colour_in_the_reveal_and_in_the_odds(ItemRarity rarity)
    {
        Game.Get<LootBoxChancesConfig>().LevelChancesList[0].Chances.RemoveAll(chance => chance.Rarity != rarity);
        SetLevel(1, needs: 11);
        Give(270);
        Tap("Chances");
        Tap("Close chances");
        Tap("Roll big");
        Tap("Skip reveal");

        var color = Color.Hex(Won[0].Rarity().color);
        Assert.Equal(color, Card.ChancesWindow.Rows[(int)rarity].BarFill.Color);
        Assert.All(Shown.SelectMany(view => view.BestFrame), light => Assert.Equal((true, color), (light.Node.IsActive, light.Color)));
    }

    [Fact]
    public void Skipping_in_a_pause_shows_the_rest_at_once_and_another_roll_takes_their_place()
    {
        Give(300);
        Game.Tap("Roll big");
        for (var frame = 0; frame < 300 && Shown.Count < 3; frame++)
            Game.World.Frame();
        Assert.Equal(3, Shown.Count);

        Game.Tap("Skip reveal");
        Assert.Equal((10, false), (Shown.Count, Card.RewardWindow.SurplusText.Node.IsActive));

        Tap("Reroll small");
        Game.Play(2);
        Assert.Equal((1, 11, 0), (Shown.Count, Won.Count, Gems.Amount));
        Assert.Equal((int)ItemRarity.Great, Won[^1].rarityIndex);
    }

    [Fact]
    public void Without_the_price_nothing_is_rolled()
    {
        Give(29);

        _ = Card.RewardWindow.StartFlow(new(PortalType.Items, LootBoxSizeType.Small, ForReward: false), () => { });

        Assert.Equal((0, 29, false), (Won.Count, Gems.Amount, Card.RewardWindow.IsOpen));
    }

    [Fact]
    public void A_video_pays_for_a_few_rolls_once_a_day()
    {
        Tap("Roll big");
        Game.PlayUntil("Portal revealed");
        Assert.Equal(3, Won.Count);
        Assert.False(Card.RewardWindow.RollButtons.BuyBigButton.IsVisibleAndInteractable);

        Game.World.Clock.Shift(TimeSpan.FromDays(1));

        var portals = Game.Get<PortalService>();
        Assert.True(portals.HasFreeRollReward(PortalType.Items, LootBoxSizeType.Big));
        portals.MarkFreeRollRewardTaken(PortalType.Items, LootBoxSizeType.Big);
        Assert.Equal(0, portals.GetAvailableForAdsCount(PortalType.Items, LootBoxSizeType.Big));
    }

    [Fact]
    public void A_ticket_stands_in_for_the_video()
    {
        Game.Get<AdsTicketsCurrencyService>().Amount = 1;

        Tap("Roll small");

        Assert.Equal((1, 0), (Won.Count, Game.Get<AdsTicketsCurrencyService>().Amount));
        Assert.DoesNotContain("AdCard shows", Game.Events);
    }

    [Fact]
    public void Each_full_bar_gives_experience()
    {
        Give(2500);
        Game.Get<ICommonProgress>().SetProfileLevel(40);
        var (before, each) = (Game.Get<ICommonProgress>().GetExpCount(), Game.Get<ProfileService>().GetExpForPlace(PlaceType.Portal));

        Tap("Roll big");

        Assert.Equal((6, before + 5 * each), (Game.Get<LootBoxProgressService>().ActualData.Level, Game.Get<ICommonProgress>().GetExpCount()));
    }

    [Fact]
    public void The_portal_of_details_shows_what_it_gives()
    {
        var details = Game.Get<WeaponDetailsCurrencyService>();
        var before = Held();
        Game.Get<EvoCurrencyService>().Amount = 6;

        _ = Card.RewardWindow.StartFlow(new(PortalType.Details, LootBoxSizeType.Big, ForReward: false), () => { });
        Game.PlayUntil("Portal revealed 6");

        Assert.Equal(Held() - before, Shown.Sum(view => long.Parse(view.CountText.Text[1..], CultureInfo.InvariantCulture)));
        Assert.Equal(0, Game.Get<EvoCurrencyService>().Amount);

        long Held() => Game.Get<LootBoxChancesConfig>().WeaponDetailsChances.Sum(kind => details.GetDetailsCount(kind.WeaponType));
    }

    [Theory]
    [InlineData(1000, false, false)]
    [InlineData(10_000, true, false)]
    [InlineData(10_001, true, true)]
    public void The_large_sizes_open_for_good_with_many_gems(int gems, bool x100, bool x1000)
    {
        Gems.Amount = gems;
        Gems.Amount = 0;

        var portals = Game.Get<PortalService>();
        Assert.Equal((x100, x1000), (portals.IsUnlocked(LootBoxSizeType.X100), portals.IsUnlocked(LootBoxSizeType.X1000)));
    }

    [Fact]
    public void Surplus_rolls_carry_over_and_the_top_bar_stays_full()
    {
        var (progress, fullBars) = (Game.Get<LootBoxProgressService>(), 0);
        progress.UpdateProgress(5 + 8 + 4, () => fullBars++);
        Assert.Equal((3, 4, 12, 2), (progress.ActualData.Level, progress.ActualData.Progress.CurrentValue, progress.ActualData.Progress.MaxValue, fullBars));

        progress.UpdateProgress(100_000, null);
        Game.Get<LootBoxService>().RollStuff(3, () => fullBars++);
        Assert.Equal((10, 1600, 5), (progress.ActualData.Level, progress.ActualData.Progress.CurrentValue, fullBars));
    }

    private void SetLevel(int level, int needs) =>
        Game.Get<IShopProgress>().Model.LootBoxData = new() { Level = level, Progress = new() { MaxValue = needs } };

    /// <summary>With the buttons that he would find on his next visit.</summary>
    private void Give(int gems)
    {
        Gems.Add(gems);
        Game.Panel<ShopWindow>().Refresh();
    }

    private void Tap(string button) => Game.TapThrough(button);
}
