/*
 * Plays the screen between two attempts, where the tower is built, armed, rearranged and sold. The
 * constructor loses an attempt by killing the hero, waits for the reward and sets the coins to a
 * known sum, so each test starts there with the same wealth. Tests act through buttons and drags
 * by name and then compare the blocks of the tower, the saved progress and what is drawn. Time
 * passes only through the calls to the game, so animations need a Play before positions are read.
 */
using System.Numerics;
using Newtonsoft.Json;
using Zorvel.Content.Tests.Modes;
using Zorvel.Framework.Ui;
using Zorvel.Gameplay.Enemies;
using Zorvel.Gameplay.Towers;
using Zorvel.Modes.Classic;
using Zorvel.Progress;
using Zorvel.Services;
using Zorvel.Services.Currencies;
using Zorvel.Ui.Counters;
using Zorvel.Ui.PreLevel;

namespace Zorvel.Content.Tests.Ui;

public sealed class HomeScreenTests : IDisposable
{
    private const int Wealth = 100_000;

    private readonly PlayedGame _game = new();

    public HomeScreenTests()
    {
        _game.PlayUntil("enters ZorvelGameLoopState");
        _game.Level.Player.ForceKill();
        _game.PlayUntil("after_level_reward");
        // Adds only the difference, so the sum is exact whatever the attempt has earned: 250 coins
        // would get 99,750 more.
        Coins.Add(Wealth - Coins.Amount);
        _game.Play(1);
    }

    private GeneralCoinsService Coins => _game.Get<GeneralCoinsService>();

    private List<Block> Blocks => _game.Level.Tower.Blocks.List;

    public void Dispose() => _game.Dispose();

    [Fact]
    public void At_any_height_of_the_tower_all_buttons_have_room_and_the_hero_stands_below_the_counters()
    {
        for (var blocks = 0; blocks <= TowerBlocksService.PossibleBlocksCount; blocks++)
        {
            if (blocks > 0)
                Tap("Add block");
            // A weapon is bought on odd passes only, so from two blocks on the tower has both
            // armed and bare blocks.
            if (blocks % 2 == 1)
                Tap("Buy MachineGun");
            _game.Play(1.5f);

            var places = PlacesOfButtons();
            var picture = _game.World.Cameras.Main!.View;
            // Guards the checks below, which would pass on an empty list.
            Assert.True(places.Count > blocks * 2);
            // An area equal to its overlap with the picture lies wholly inside it.
            Assert.All(places, place => Assert.Equal(place.Area, place.Area.Intersect(picture)));
            Assert.Empty(
                from one in places.Index()
                from other in places.Index()
                where one.Index < other.Index && one.Item.Area.Overlaps(other.Item.Area)
                select $"{blocks} blocks: {one.Item.Name} lies on {other.Item.Name}");
            var counter = _game.Panel<GeneralCoinsCounterUI>().Rect.WorldBounds;
            Assert.True(_game.Level.Player.TopPos.Position.Y < counter.Bottom);
        }
        // The tower is now full, so there must be a reason why the button cannot be tapped.
        Assert.NotNull(_game.Hand.WhyNot("Add block"));
    }

    [Fact]
    public void A_held_button_buys_all_stages_and_leaves_the_evolution_to_a_press_of_its_own()
    {
        Tap("Add block");
        Tap("Buy Saw");
        var weapon = Blocks[0].BlockData.weaponData!;

        _game.Hand.Hold("Upgrade weapon", 3);

        // Three seconds would be enough to go on, but holding stops at stage 5 of level 0; only a
        // new press leads to level 1, stage 0.
        Assert.Equal((0, 5), (weapon.level, weapon.stage));
        Tap("Upgrade weapon");
        Assert.Equal((1, 0), (weapon.level, weapon.stage));
        // The weapon standing on the block must have evolved too, not only the data of the block.
        Assert.Equal(1, Blocks[0].CurrentWeapon!.WeaponData.level);
    }

    [Fact]
    public void A_purchase_saves_the_tower_once_and_with_its_price()
    {
        var (progress, saves) = (_game.Get<IBlocksProgress>(), new List<string>());
        // The model is turned into text at once, so that later changes to it cannot alter what was
        // recorded.
        progress.OnDataUpdated += model => saves.Add(JsonConvert.SerializeObject(model));

        BuyAndCheck("Add block");
        BuyAndCheck("Buy Saw");
        BuyAndCheck("Upgrade block");
        BuyAndCheck("Upgrade weapon");
        // Brings the weapon to its last stage, so that the next purchase is an evolution.
        _game.Hand.Hold("Upgrade weapon", 3);
        BuyAndCheck("Upgrade weapon");
        Assert.Equal(1, Blocks[0].BlockData.weaponData!.level);

        void BuyAndCheck(string button)
        {
            saves.Clear();
            Tap(button);
            // Comparing with a list of one catches a second save, and comparing with the model as
            // it stands afterwards catches a save made before the purchase was complete.
            Assert.Equal([JsonConvert.SerializeObject(progress.Model)], saves);
        }
    }

    [Fact]
    public void The_screen_stays_locked_while_the_backpack_pours_and_reports_its_video_offer()
    {
        // Gives the backpack something to pour. The coins of the attempt are counted into the
        // total before they are reset.
        _game.Get<IHeroProgress>().BackpackGoldCount = 50;
        _game.Get<InLevelCoinsService>().AddCoinsInCurrentAttempt(500, isConversion: false);
        _game.Get<InLevelCoinsService>().RefreshTotalAmount();
        _game.Get<InLevelCoinsService>().ResetCoinsInCurrentAttempt();
        // Only an offer reported after this point may satisfy the check below.
        _game.Events.Clear();

        _game.Get<IGameModesService>().ZorvelStateMachine!.EnterState<ZorvelCleanupAndReloadState>();
        _game.PlayUntil("ZorvelPreLevelPanel shown");

        Assert.NotNull(_game.Hand.WhyNot("Add block"));
        Assert.Contains(_game.Events, happening => happening.Contains("rewarded_offer"));
        _game.Play(3);
        Assert.Null(_game.Hand.WhyNot("Add block"));
    }

    [Fact]
    public void A_sold_block_pays_what_was_spent_on_it()
    {
        Tap("Add block");
        Tap("Buy Saw");
        _game.Hand.Hold("Upgrade weapon", 1);
        Tap("Upgrade block");
        // Without this, purchases that cost nothing would let the test pass.
        Assert.True(Coins.Amount < Wealth);

        _game.Hand.Drag("Block", "Sell");
        _game.Play(2);

        Assert.Empty(Blocks);
        Assert.Equal(Wealth, Coins.Amount);
        Assert.Equal("100K", _game.Panel<GeneralCoinsCounterUI>().Text.Text);
    }

    [Fact]
    public void A_carried_block_keeps_its_new_place_and_its_weapon()
    {
        Tap("Add block");
        Tap("Buy Saw");
        Tap("Add block");
        Tap("Add block");
        // Kept before the drag, since the indices mean other blocks afterwards.
        var (first, second, third) = (Blocks[0], Blocks[1], Blocks[2]);
        var bottom = first.Node.Position;

        _game.Hand.Drag("Block", "Hero");
        _game.Play(1);

        // The lowest block goes to the top and the others move down by one. The numbers in the
        // data and the saved list must follow, or the tower would come back in another order.
        Assert.Equal([second, third, first], Blocks);
        Assert.Equal([0, 1, 2], Blocks.Select(static block => block.BlockData.orderInTower));
        Assert.Equal(Blocks.Select(static block => block.BlockData), _game.Get<IBlocksInteractionSystem>().BlocksProgressHandler.List);
        // The second block now stands where the first one stood.
        Assert.True(Vector2.Distance(bottom, second.Node.Position) < 0.01f);
        Assert.NotNull(first.CurrentWeapon);
    }

    [Fact]
    public void A_block_that_is_only_nudged_at_its_upper_edge_stays_in_its_place()
    {
        Tap("Add block");
        Tap("Add block");
        _game.Play(1);
        var lower = Blocks[0];
        // 0.35 of the height above the centre is 85 percent of the way up, still inside the block
        // but close to its neighbour.
        var edge = _game.World.Cameras.Main!.WorldToScreen(lower.Bounds.Center + new Vector2(0, lower.Bounds.Height * 0.35f));

        _game.Hand.Drag(edge, edge + new Vector2(4, 0));
        _game.Play(1);

        Assert.Same(lower, Blocks[0]);
    }

    [Fact]
    public void The_first_enemy_comes_from_outside_the_picture_though_the_camera_still_steps_back()
    {
        _game.Panel<StartButton>().Click();
        _game.Play(0.05f);
        // Min throws on an empty sequence, so the test also fails if no enemy has appeared yet.
        var enemy = _game.All<SimpleEnemy>().Min(static enemy => enemy.Node.Position.X);
        var tower = _game.Level.Tower.Mover.Pos.X;

        _game.Play(1.5f);

        var edge = _game.World.Cameras.Main!.Right - _game.Level.Tower.Mover.Pos.X;
        // Both distances are measured from the tower at their own moment, so its movement does not
        // count. The enemy's first distance must exceed even the edge that the camera reaches
        // later.
        Assert.True(enemy - tower > edge);
    }

    private void Tap(string button) => _game.TapThrough(button);

    /// <summary>Without the fuel can, which is meant to lie on the start button.</summary>
    private List<(string Name, Bounds Area)> PlacesOfButtons() =>
    [
        .. _game.All<BaseButton>()
            .Where(static button => CanvasGroup.AlphaOf(button.Node) > 0 && button.Node.Parent!.GetInParents<StartButton>() == null)
            .Select(static button => (button.Node.Name, button.Rect.WorldBounds)),
    ];
}
