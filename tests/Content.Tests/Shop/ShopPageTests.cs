using Zorvel.Application;
using Zorvel.Config;
using Zorvel.Content.Tests.Modes;
using Zorvel.Data;
using Zorvel.Desktop.Store;
using Zorvel.Meta.Profile;
using Zorvel.Progress;
using Zorvel.Services.Currencies;
using Zorvel.Shop.Store;
using Zorvel.Shop.Window;
using Zorvel.Ui.Rewards;
using Zorvel.Ui.Widgets;

namespace Zorvel.Content.Tests.Shop;

public sealed class ShopPageTests : IDisposable
{
    private PlayedGame _game = null!;

    private ShopPageDefinition Page => _game.Panel<ShopPageDefinition>();

    private ShopStock Stock => Page.ShopWindow.Stock;

    private CarouselViewComponent Carousel => Page.ShopWindow.CarouselHandler.Carousel;

    private LocalStore Store => (LocalStore)_game.Get<IPlatformStore>();

    public void Dispose() => _game.Dispose();

    [Fact]
    public void Every_row_of_the_shipped_layout_has_its_card_and_only_the_page_in_sight_is_awake()
    {
        Open();

        Assert.Equal(_game.Get<IConfigService>().ShopMetaConfig.Meta().Select(row => row.ProductId), Stock.Cards.Select(place => place.Product?.ProductId ?? ShopSections.Portal));
        _game.Tap("Page keys");
        _game.Play(1);
        Assert.Equal("Keys", Assert.Single(Stock.Pages, page => page.Cell!.ActiveSelf).CellName);
    }

    [Fact]
    public void Before_the_first_offer_the_shop_opens_on_the_portal()
    {
        Open();

        AssertInSight(ShopSections.Portal);
        _game.Tap("Page offers");
        _game.Play(1);
        Assert.True(Stock.ViewData[0].Tab.SoldOut.IsActive);
    }

    [Fact]
    public void Other_rows_make_another_shop()
    {
        Open(config =>
        {
            config.ShopParam.TabsType = 0;
            config.ShopMetaConfig.Tabs = [new ShopTab { Sections = [Section("unknown", ("nothing", ShopLayoutType.GridLayout)), Section(
                "mixed", ("gems_1", ShopLayoutType.GridLayout), ("gems_1", ShopLayoutType.None), ("reward_gems", ShopLayoutType.VerticalRewardLayout),
                ("no_ads_base", ShopLayoutType.VerticalOfferLayout), ("game_boost", ShopLayoutType.VerticalOfferLayout),
                ("game_boost", ShopLayoutType.VerticalOfferLayout), ("boss_keys_1", ShopLayoutType.GridLayout))] }];
        });

        Assert.Equal(
            [(false, "0"), (true, "2 1 0 1")],
            Stock.ViewData.Select(entry => (entry.Section.Node.IsActive, string.Join(' ', entry.Layouts.Select(shelf => shelf.Node.IsActive ? shelf.Parent.Children.Count : 0)))));
        Assert.Equal("mixed", Stock.ViewData[1].Section.Title.Text);
        Assert.False(Page.ShopWindow.CarouselHandler.PaginationContent.IsActive);
        Assert.Single(Stock.Cards, place => place.Product?.Type == ShopType.GameBoostOffer);

        // A section that is not there leads nowhere.
        _game.Tap("More key");

        static ShopSection Section(string id, params (string Product, ShopLayoutType Layout)[] rows) =>
            new() { Id = id, Data = [.. rows.Select(row => new ShopMeta { ProductId = row.Product, LayoutType = row.Layout, IconType = ShopIconType.Gems4 })] };
    }

    [Theory]
    [InlineData(0)]
    [InlineData(1)]
    public void Counters_lead_to_their_sections(int tabsType)
    {
        Open(config => config.ShopParam.TabsType = tabsType);
        _game.Get<AdsTicketsCurrencyService>().Add(2);

        foreach (var (counter, section) in new[] { ("ticket", ShopSections.Tickets), ("gem", ShopSections.Gems), ("fuel", ShopSections.Fuel), ("key", ShopSections.Keys) })
        {
            _game.Tap($"More {counter}");
            AssertInSight(section);
        }
        _game.Tap("Tab Battle");
        _game.Play(1);
        _game.Tap("More ticket");
        AssertInSight(ShopSections.Tickets);

        _game.Get<BossKeysCurrencyService>().Reset();
        _game.Get<IBossProgress>().AdsWatchedCount = 3;
        _game.OpenEvents();
        _game.Tap("Fight");
        AssertInSight(ShopSections.Keys);

        Page.ShopFocusHandler.GoPortal();
        _game.Play(0.1f);
        Assert.True(_game.Hand.CanTap("Roll small"));
    }

    [Fact]
    public void A_gift_is_free_once_then_costs_a_ticket_or_a_video_and_comes_back_at_midnight()
    {
        Open();
        var (gems, tickets) = (_game.Get<HardCurrencyService>(), _game.Get<AdsTicketsCurrencyService>());
        var (before, button) = (gems.Amount, Card<ShopRewardedView>("reward_gems").BuyCurrencyButton);
        var badge = ((ShopTabButtonView)Page.ShopWindow.CarouselHandler.PaginationView.Dots[2]).Notification;
        _game.World.Clock.Shift(_game.World.Clock.Today.AddHours(20) - _game.World.Clock.Now);
        tickets.Add(1);
        _game.Tap("Page gems");

        Assert.Equal(["free 1", "ticket 3/3 1", "video 2/3 0", "video 1/3 0"], Enumerable.Range(0, 4).Select(_ => Take()));
        Assert.Equal((before + 4 * 15, true, false), (gems.Amount, button.IsLocked, badge.ActiveSelf));
        Assert.StartsWith("03h 5", button.TimerText.Text);

        _game.World.Clock.Shift(TimeSpan.FromHours(4));
        _game.Play(1.1f);
        Assert.True(badge.ActiveSelf);
        Assert.Equal("free 0", Take());

        string Take()
        {
            _game.Play(1);
            var face = button.IsFree ? "free" : $"{(button.TicketsGroup.Node.IsActive ? "ticket" : button.RewardLoaderStatesRoot.IsActive ? "video" : "none")} {button.CounterText.Text}";
            face += $" {tickets.Amount}";
            Buy("reward_gems");
            return face;
        }
    }

    [Fact]
    public void A_pack_shows_its_double_until_it_is_bought_and_a_cancelled_purchase_changes_nothing()
    {
        Open();
        var (gems, card) = (_game.Get<HardCurrencyService>(), Card<ShopPackView>("gems_2"));
        var (before, timesGrown) = (gems.Amount, 0);
        _game.Get<ProfileService>().OnExpAdded += () => timesGrown++;
        _game.Tap("Page gems");
        _game.Play(1);

        Store.Answer = StoreAnswer.No;
        _game.Tap("Buy gems_2");
        _game.Play(1);
        var price = _game.Get<StoreService>().GetPriceString("gems_2");
        Assert.Equal((before, "520", price, true), (gems.Amount, card.AmountText.Text, card.PriceText.Text, card.CrossedAmountText.Node.IsActive));
        Assert.Equal(0, timesGrown);

        Store.Answer = StoreAnswer.Yes;
        Buy("gems_2");
        Assert.Equal((before + 520, "260", false), (gems.Amount, card.AmountText.Text, card.CrossedAmountText.Node.IsActive));
        Assert.Equal(1, timesGrown);
        Assert.Equal(["", "16%", "25%"], Enumerable.Range(1, 3).Select(size => Card<ShopPackView>($"boss_keys_{size}")).Select(keys => keys.BenefitGroup.ActiveSelf ? keys.BenefitText.Text : ""));
    }

    [Theory]
    [InlineData("keys", "boss_keys_1")]
    [InlineData("gems", "gems_1")]
    public void What_was_bought_flies_to_the_counter_of_the_shop(string page, string product)
    {
        Open();
        var targets = new List<Node?>();
        _game.Get<CoinFlightHandler>().OnFlightStarted += flight => targets.Add(flight.Target);
        _game.Tap($"Page {page}");
        _game.Play(1);

        Store.Answer = StoreAnswer.Yes;
        Buy(product);

        Assert.NotEmpty(targets);
        Assert.All(targets, target => Assert.Same(Page, target?.GetInParents<ShopPageDefinition>()));
    }

    private void Open(Action<IConfigService>? change = null)
    {
        _game = BossVisit.Start(world => world.Events.Written += line =>
        {
            if (line is { Happened: "enters", Value: nameof(WarmupState) })
                change?.Invoke(world.Container.Resolve<IConfigService>());
        });
        _game.Tap("Tab Shop");
        _game.Play(0.5f);
    }

    private T Card<T>(string product) => (T)Stock.Cards.First(place => place.Product?.ProductId == product).Card;

    private void Buy(string product)
    {
        _game.Tap($"Buy {product}");
        _game.PlayUntil("GameRewardsPanel shown", 20);
        _game.Play(3);
        _game.Panel<GameRewardsPanel>().ClaimButton.Click();
        _game.Play(2);
    }

    private void AssertInSight(string section)
    {
        _game.Play(1);
        var (heading, shelves) = (Stock.ViewData.First(entry => entry.Section.Id == section).Section.Rect, Carousel.Rect.WorldBounds);
        var place = heading.WorldBounds;
        Assert.True(Page.Tab.IsSelected && heading.IsActive, section);
        Assert.InRange(place.Center.X, shelves.Left, shelves.Right);
        Assert.InRange(place.Center.Y, shelves.Bottom + shelves.Height / 5, shelves.Top);
    }
}
