/*
 * Plays the three inventory lessons by tapping where the pointing hand shows, and checks that they
 * teach their subject and can be left at any step. Begin prepares the player and starts a lesson,
 * Follow taps through a given number of steps, and AssertIsFree proves that a battle can be
 * started afterwards. The lesson is a task that advances only while the game is played, so its
 * result is read only after it has completed.
 */
using Zorvel.Content.Tests.Modes;
using Zorvel.Data;
using Zorvel.Gameplay.Equipment;
using Zorvel.Progress;
using Zorvel.Services;
using Zorvel.Services.Currencies;
using Zorvel.Shop.Inventory;
using Zorvel.Ui.Tutorials;

namespace Zorvel.Content.Tests.Shop;

public sealed class InventoryLessonTests : IDisposable
{
    /// <summary>
    /// Follow cuts this off the event line; what remains is the name of the target, as in the
    /// expected lists.
    /// </summary>
    private const string Pointing = "Hand points at ";

    /// <summary>
    /// Not readonly, because one test replaces the player for each step. The properties below go
    /// through this field, so they follow the replacement.
    /// </summary>
    private Customer _player = new();

    private PlayedGame Game => _player.Game;

    private InventoryPageDefinition Page => Game.Panel<InventoryPageDefinition>();

    private TutorialUIPanel Overlay => Game.Get<TutorialService>().Overlay!;

    public void Dispose() => _player.Dispose();

    [Theory]
    [InlineData(TutorialOrder.First, true, "Item 1; Put on; Slot Weapon; Level up; Sell duplicates")]
    [InlineData(TutorialOrder.First, false, "Item 1; Put on; Sell duplicates")]
    [InlineData(TutorialOrder.Second, true, "Equip the best; Sell duplicates; Slot TopClothes; Level up")]
    [InlineData(TutorialOrder.Third, true, "Tab Inventory; Backpack button; Upgrade backpack")]
    public void Following_the_hand_does_what_the_lesson_is_about(TutorialOrder order, bool canRaiseSlot, string expected)
    {
        // Read before Begin hands out equipment, so the comparison spans the whole lesson.
        var attack = Game.Get<IHeroStats>().AttackPower;
        var lesson = Begin(order, canRaiseSlot);

        // With no limit on steps, Follow goes on until the lesson ends; its own check fails if ten
        // taps were not enough.
        Assert.Equal(expected, string.Join("; ", Follow(lesson, int.MaxValue)));

        Assert.True(lesson.Result);
        if (order == TutorialOrder.Third)
            Assert.Equal(2, Game.Get<IHeroProgress>().BackpackLevel);
        else
            Assert.Equal((true, false), (Game.Get<IHeroStats>().AttackPower > attack, Game.Get<PlayerStuffService>().HasStuffForSell()));
        AssertIsFree();
    }

    [Theory]
    [InlineData(TutorialOrder.First, 5)]
    [InlineData(TutorialOrder.Second, 4)]
    [InlineData(TutorialOrder.Third, 3)]
    public void The_cross_frees_the_player_at_every_step(TutorialOrder order, int steps)
    {
        // The step counts match the taps in the full lessons above. With 5, the cross is tried
        // after 0, 1, 2, 3 and 4 taps, so before each step once.
        for (var step = 0; step < steps; step++)
        {
            var lesson = Begin(order);
            Follow(lesson, step);
            Game.Tap("Leave lesson");
            Game.Play(1);

            // Only within the backpack's window does the next lesson follow all the same.
            Assert.True(lesson.IsCompleted);
            Assert.Equal(order == TutorialOrder.Third && step > 0, lesson.Result);
            AssertIsFree();
            // Each round needs a player untouched by the lesson before it.
            _player.Dispose();
            _player = new Customer();
        }
    }

    [Theory]
    [InlineData(TutorialOrder.First, 1)]
    [InlineData(TutorialOrder.First, 3)]
    [InlineData(TutorialOrder.Third, 2)]
    public void A_popup_has_no_cross_beside_that_of_the_lesson_which_ends_with_it(TutorialOrder order, int step)
    {
        var lesson = Begin(order);
        Follow(lesson, step);
        // WhyNot gives null when a tap is possible, so a reason here means that the popup's own
        // cross cannot be used.
        Assert.NotNull(Game.Hand.WhyNot("Close"));

        // Closes the popup from code, past the lesson, which has to notice and end by itself.
        Page.StuffWindow.HidePopups();
        Game.Play(1);

        Assert.True(lesson.IsCompleted);
        AssertIsFree();
    }

    [Fact]
    public void A_price_that_cannot_be_paid_ends_the_lesson()
    {
        var lesson = Begin(TutorialOrder.Third);
        Follow(lesson, 2);
        // After two steps the hand is at the upgrade button. Emptying the purse only now lets the
        // lesson get that far before the price fails.
        Game.Get<HardCurrencyService>().Reset();

        Game.Tap("Upgrade backpack");
        Game.Play(2);

        Assert.True(lesson.IsCompleted);
        Assert.Equal(1, Game.Get<IHeroProgress>().BackpackLevel);
        AssertIsFree();
    }

    [Fact]
    public void The_better_item_is_brought_up_from_far_down_the_list_which_scrolls_again_afterwards()
    {
        var equipment = Game.Get<PlayerStuffService>();
        // Giving everything twice makes the list long enough to need scrolling.
        for (var times = 0; times < 2; times++)
            equipment.DebugGiveAllStuff();
        // Only weapons of rarity index 0 or 1 stay in stock, and the next line puts on the best of
        // all other kinds. That leaves a weapon as the one improvement to point at.
        equipment.GetAllStuffInStock().RemoveAll(item => item is { stuffType: PlayerStuffType.Weapon, rarityIndex: > 1 });
        equipment.GetNotAppliedBestStuffList().FindAll(item => item.stuffType != PlayerStuffType.Weapon).ForEach(equipment.ApplySingleStuff);
        Game.Tap("Tab Inventory");
        // Started without Begin, which would hand out all equipment again and bring back the
        // weapons just removed.
        var lesson = Page.TryShowTutorial(TutorialOrder.First);

        Follow(lesson, 2);

        Assert.False(equipment.HasNotAppliedBetterStuff());
        Game.Tap("Leave lesson");
        Game.Play(1);
        // Dragging from the sixth item to the first must move the list, which shows that the
        // lesson no longer holds it.
        Game.Hand.Drag("Item 6", "Item 1");
        Assert.True(Page.StuffWindow.Scroller.List.Position > 100);
    }

    [Fact]
    public void Without_anything_better_the_chain_ends_at_once_and_the_backpack_is_taught_only_once()
    {
        Game.Tap("Tab Inventory");
        Assert.False(_player.Finish(Page.TryShowTutorial(TutorialOrder.Second)));

        // Zero steps only wait for the hand to appear, so the lesson is left at its very start.
        Follow(Begin(TutorialOrder.Third), 0);
        Game.Tap("Leave lesson");
        Game.Get<HardCurrencyService>().Reset();

        // Called directly because Begin would clear the completed flag. The purse was emptied
        // before, so an amount of 0 shows that a second call pays nothing out.
        Assert.True(_player.Finish(Game.Get<BackpackTutorial>().TryStartTutorial()));
        Assert.Equal(0, Game.Get<HardCurrencyService>().Amount);
    }

    private Task<bool> Begin(TutorialOrder order, bool canRaiseSlot = true)
    {
        if (order == TutorialOrder.Third)
        {
            // Without clearing this flag the lesson would count as already taught.
            Game.Get<TutorialService>().IsBackpackTutorialCompleted = false;
            return Game.Get<BackpackTutorial>().TryStartTutorial();
        }
        Game.Get<PlayerStuffService>().DebugGiveAllStuff();
        // Dust and a weapon design make levelling up possible; without them the first lesson
        // leaves out the weapon slot and the level-up. The third lesson has returned before this
        // point, so the parameter does not affect it.
        if (canRaiseSlot)
        {
            Game.Get<DustCurrencyService>().Add(100);
            Game.Get<StuffDesignsService>().Add(PlayerStuffType.Weapon, 1);
        }
        Game.Tap("Tab Inventory");
        return Page.TryShowTutorial(order);
    }

    /// <summary>Taps where the hand points so many times, and waits for the step after that.</summary>
    private List<string> Follow(Task lesson, int steps)
    {
        var tapped = new List<string>();
        // One second is played before the first check and again after each round, so on return the
        // hand already points at the step that follows.
        for (Game.Play(1); !lesson.IsCompleted && tapped.Count < steps; Game.Play(1))
        {
            Assert.True(tapped.Count < 10, string.Join("; ", tapped));
            tapped.Add(Game.Events.Last(line => line.StartsWith(Pointing))[Pointing.Length..]);
            // Taps the spot under the hand and not the named target, so a hand that points at the
            // wrong place makes the test fail.
            Game.Tap("Fingertip");
            Game.Play(1);
            // The result of a sale interrupts the lesson: it must still be running, but with the
            // overlay at rest. Claim is tapped to go on and is not counted as a step.
            if (Page.StuffWindow.SellResultWindow.IsShown)
            {
                Assert.False(lesson.IsCompleted || Overlay.IsTeaching);
                Game.Tap("Claim");
            }
        }
        return tapped;
    }

    private void AssertIsFree()
    {
        var hand = Game.Hand;
        // Some endings leave a window open and others do not, so Close is tapped only when it can
        // be.
        if (hand.WhyNot("Close") == null)
            hand.Tap("Close");
        Game.Play(0.5f);
        hand.Tap("Tab Battle");
        Game.Play(0.5f);
        hand.Tap("Start");
        Game.Play(0.5f);
        Assert.EndsWith("ZorvelGameLoopState", Game.Events.Last(line => line.Contains(" enters Zorvel")));
        // A lesson that left time slowed or stopped, or its overlay active, would be caught here
        // even though the battle has begun.
        Assert.Equal((1, false), (Game.World.Clock.Scale, Overlay.IsTeaching));
    }
}
