/*
 * Tests equipment and the inventory window after a lost attempt, which the constructor plays. One
 * test goes past the window and puts on pieces through the services, to compare strength and
 * drawings; the others tap and drag in the window as a player would. Hero, Equipment and Window
 * are looked up anew at each use.
 */
using Zorvel.Config;
using Zorvel.Content.Tests.Modes;
using Zorvel.Data;
using Zorvel.Gameplay.Equipment;
using Zorvel.Gameplay.Towers;
using Zorvel.Progress;
using Zorvel.Services;
using Zorvel.Services.Currencies;
using Zorvel.Shop.Inventory;

namespace Zorvel.Content.Tests.Ui;

public sealed class InventoryTests : IDisposable
{
    private readonly PlayedGame _game = new();

    public InventoryTests()
    {
        _game.PlayUntil("enters ZorvelGameLoopState");
        Hero.ForceKill();
        _game.PlayUntil("after_level_reward");
        _game.Play(1);
    }

    private PlayerOnTower Hero => _game.Level.Player;

    private PlayerStuffService Equipment => _game.Get<PlayerStuffService>();

    private PlayerStuffWindow Window => _game.World.Scenes.Find<PlayerStuffWindow>()!;

    public void Dispose() => _game.Dispose();

    [Fact]
    public void Every_piece_fits_the_hero_and_takes_the_place_of_the_last_one_in_look_and_strength()
    {
        var (bare, stats, drawings) = (_game.Get<ConfigAssets>().Hero, _game.Get<IHeroStats>(), _game.World.Drawings);
        var body = drawings["equipment/hero-bare"];
        // The number owned before, so that Skip passes over those and leaves the pieces just
        // given.
        var pieces = Equipment.GetAllStuffInStock().Count;
        Equipment.DebugGiveAllStuff();

        Assert.All(Equipment.GetAllStuffInStock().Skip(pieces), item =>
        {
            Equipment.ApplySingleStuff(item);
            _game.Get<PlayerStuffHandler>().UpdateStuff();

            // Health comes from two kinds of clothes and attack from the weapon. Pieces of other
            // kinds stay on from earlier rounds, so the effects are asked for anew each time.
            var clothes = Equipment.GetStuffEffect(PlayerStuffType.TopClothes) + Equipment.GetStuffEffect(PlayerStuffType.BodyClothes);
            Assert.Equal(bare.startHealth + clothes, stats.FullHealth);
            Assert.Equal(bare.startAttackPower + Equipment.GetStuffEffect(PlayerStuffType.Weapon), stats.AttackPower);
            var piece = drawings[item.Config!.gameplaySprites.Single()];
            if (item.stuffType == PlayerStuffType.Booster)
            {
                // A booster is drawn as a whole and has no parts to compare.
                Assert.Same(piece.Whole, Hero.PlayerBoosterComponent!.Skin);
                return;
            }
            Assert.All(piece.Parts, part =>
            {
                // A part turns about its pivot, so it must share that of the body part it covers;
                // the bare body has no hat, which is held against the head.
                Assert.Equal(body[part.Name == "hat" ? "head" : part.Name].Pivot, part.Pivot);
                Assert.Same(Assert.Single(part.Sprites).Sprite, Hero.Node.Need<PlayerSkins>().Parts[part.Name].Sprite);
            });
        });
    }

    [Fact]
    public void Five_hundred_items_are_sorted_and_scrolled_through_with_a_few_rows()
    {
        _game.Get<IHeroProgress>().AddStuff(_game.Get<PlayerStuffGiveOutService>().GetRandomStuff(500));
        _game.Get<StuffDesignsService>().Add(PlayerStuffType.Weapon, 1);
        Tap("Tab Inventory");
        var (scroller, list) = (Window.Scroller, Window.Scroller.List);
        // OrderBy is stable, so a list equals its sorted copy just when it is in order already,
        // however ties are arranged.
        Assert.Equal(scroller.Items.OrderByDescending(item => item.rarityIndex), scroller.Items);
        Tap("Sort");
        Assert.Equal(scroller.Items.OrderBy(item => item.stuffType), scroller.Items);

        // The drag begins on an item, yet it must scroll the list and not open the item.
        _game.Hand.Drag("Item 8", "Sort");
        Assert.True(list.Position > 0);
        Assert.False(Window.BigStuffPopUp.IsShown);
        // The designs have moved away by more than their own height; at the end of the list they
        // must be back at 0.
        Assert.True(Window.Designs.Rect.AnchoredPosition.Y < -Window.Designs.Rect.Size.Y);
        list.TweenTo(list.Count - 1, 3);
        _game.Play(3.5f);

        // The list keeps only the few rows in view as nodes, not one for each item.
        Assert.InRange(list.Scroll.Content.Children.Count, 3, 5);
        Assert.Equal(0, Window.Designs.Rect.AnchoredPosition.Y, tolerance: 0.1f);
        var last = scroller.Items[^1];
        Tap("Item 500");
        Tap("Put on");
        Assert.True(last.isApplied);
    }

    /// <summary>
    /// The price is set to 100 gems and 20 gears. One gear short points to Events, one gem short to
    /// Shop, and both short to both, in that order.
    /// </summary>
    [Theory]
    [InlineData(100, 19, new[] { PageId.Events })]
    [InlineData(99, 20, new[] { PageId.Shop })]
    [InlineData(99, 19, new[] { PageId.Events, PageId.Shop })]
    public void A_backpack_that_is_too_dear_takes_nothing_and_points_to_where_the_rest_is_earned(int gems, int gears, PageId[] tabs)
    {
        var next = _game.Get<IConfigService>().BackpackConfig.Data[1];
        (next.GemCost, next.GearCost) = (100, 20);
        (_game.Get<HardCurrencyService>().Amount, _game.Get<GearsCurrencyService>().Amount) = (gems, gears);
        var shaken = new List<PageId>();
        _game.Get<ToolbarService>().OnPlayShake += shaken.Add;
        Equipment.DebugGiveAllStuff();

        Tap("Tab Inventory");
        Tap("Backpack button");
        Tap("Upgrade backpack");

        Assert.Equal(tabs, shaken);
        // The currency of which there was enough must not be taken either.
        Assert.Equal((gems, gears), (_game.Get<HardCurrencyService>().Amount, _game.Get<GearsCurrencyService>().Amount));
        Assert.False(Window.BackpackPopup.IsShown);
    }

    private void Tap(string button) => _game.TapThrough(button);
}
