/*
 * Plays the game with two kinds of hasty players. QuickFinger hammers on one spot until an event
 * appears, and notes each click that hit a window before it could be seen. The other test taps a
 * fixed route at a calmer pace and expects every tap to count. Both tap through TapAt by position,
 * so what lies on top at that moment gets the click.
 */
using System.Numerics;
using Zorvel.Content.Tests.Modes;
using Zorvel.Data;
using Zorvel.Framework.Ui;
using Zorvel.Gameplay.Weapons;
using Zorvel.Services.Currencies;
using Zorvel.Ui.Toolbar;

namespace Zorvel.Content.Tests.Ui;

/// <summary>
/// Who clicks seven times a second takes nothing that he has had no time to see, and gets through every window. Who clicks here and
/// there loses nothing.
/// </summary>
public sealed class QuickFingerTests : IDisposable
{
    private readonly PlayedGame _game = new();

    public void Dispose() => _game.Dispose();

    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    [InlineData(3)]
    public void He_evolves_weapons_opens_portals_and_takes_rewards(int seed)
    {
        var finger = new QuickFinger(_game, seed);
        _game.PlayUntil("enters ZorvelGameLoopState");
        _game.WinLevel();
        finger.ClickOn("Claim", until: "enters ZorvelPreLevelState");
        _game.Play(3);
        _game.Get<GeneralCoinsService>().Add(10000);
        _game.Get<HardCurrencyService>().Add(10000);
        _game.Get<GearsCurrencyService>().Add(1000);
        _game.Get<WeaponDetailsCurrencyService>().Add(WeaponType.Shocker, 300);

        finger.ClickOn("Add block", until: "WeaponRoulettePanel hidden");
        _game.TapThrough("Buy Shocker");
        // Each goal is an event of the game; the clicks go on through whatever windows open on the
        // way.
        finger.ClickOn("Upgrade weapon", until: "buff chosen");
        _game.TapThrough("Tab Evolution", "Card Shocker");
        finger.ClickOn("Upgrade", until: "Evolution popup hidden");
        _game.TapThrough("Close", "Tab Shop");
        finger.ClickOn("Roll big", until: "Loot hidden");

        Assert.Empty(finger.Unseen);
        Assert.Empty(_game.Errors);
    }

    [Fact]
    public void Three_clicks_a_second_on_what_is_in_sight_all_count()
    {
        const int pausingFrames = 15;
        string[] route =
        [
            "Buy Shocker", "Upgrade weapon", "Add block", "Buy Shocker", "Tab Inventory", "Slot Weapon", "Close", "Tab Evolution", "Card Saw", "Close",
            "Tab Battle", "settings", "Avatar", "Close", "Edit name", "Close", "Close", "Get fuel",
        ];
        _game.PlayUntil("enters ZorvelGameLoopState");
        _game.WinLevel();
        _game.GoHome();
        _game.Play(3);
        _game.Get<GeneralCoinsService>().Add(10000);
        _game.TapThrough("Add block", "OK");
        _game.Play(1);

        var clicked = new List<string>();
        foreach (var name in route)
        {
            // The control is looked up just before its tap, since many on the route exist only
            // after the taps before them.
            var node = _game.Hand.Find(name);
            if (node.Get<BaseButton>() is { } button)
                button.OnClicked += () => clicked.Add(name);
            else
                node.Need<Button>().Clicked += () => clicked.Add(name);
            TapAt(_game, _game.Hand.PointOf(name));
            _game.Play(pausingFrames * Clock.FrameLength);
        }

        // The order is compared as well, so a click that is lost, doubled or caught by something
        // else shows.
        Assert.Equal(route, clicked);
    }

    /// <summary>Whoever names what he taps counts as one who has looked; this one only points.</summary>
    private static void TapAt(PlayedGame game, Vector2 pixels)
    {
        var screen = game.World.Screen;
        // Turns screen pixels into units of the picture and flips the height. With the picture
        // starting at (100, 0), 2 pixels per unit and 500 units of height, pixel (300, 200)
        // becomes (100, 400).
        var place = (pixels - screen.Picture.Min) / screen.PixelsPerUnit;
        game.Hand.Tap(place.X, screen.PictureUnits.Y - place.Y);
    }

    /// <summary>He clicks on one spot as long as that does anything, and then on another that he sees.</summary>
    private sealed class QuickFinger(PlayedGame game, int seed)
    {
        private const int PausingFrames = 3;
        /// <summary>
        /// Counted for each call of ClickOn; reaching it fails the test and names the windows in
        /// sight.
        /// </summary>
        private const int MostClicks = 300;
        /// <summary>
        /// Clicks in vain before he turns to another button.
        /// </summary>
        private const int Patience = 20;

        /// <summary>Seconds that a window must have stood, without its fade.</summary>
        private const float Glance = 1.2f;

        private readonly Random _random = new(seed);
        /// <summary>
        /// Holds the clock time at which each window now in sight was first noticed.
        /// </summary>
        private readonly Dictionary<BaseWindow, float> _seen = [];
        /// <summary>
        /// Further clicks on this button are not judged again, as he is still hammering on it.
        /// </summary>
        private Button? _last;

        /// <summary>What he has clicked too early.</summary>
        public List<string> Unseen { get; } = [];

        private World World => game.World;

        private CameraView Camera => World.Cameras.Main!;

        /// <param name="first">Its place; it may come later.</param>
        public void ClickOn(string first, string until)
        {
            // Events from before this call are skipped, or an earlier one could end the loop at
            // once.
            var known = game.Events.Count;
            // The spot is a fixed place in the world and does not follow the button if that moves
            // or vanishes.
            var (spot, vain) = (MiddleOf(game.Hand.Find(first)), 0);
            LookAround(spot);
            // Windows already open get time to be seen, so only those that open later can be
            // clicked too early.
            game.Play(Glance);
            for (var clicks = 0; !game.Events.Skip(known).Any(line => line.Contains(until)); clicks++)
            {
                Assert.True(clicks < MostClicks, $"He is stuck in {string.Join(", ", _seen.Keys)} and never comes to: {until}");
                vain = Click(spot) ? 0 : vain + 1;
                // With no button in sight he keeps to his spot and looks again after each further
                // vain click.
                if (vain < Patience || ButtonsInSight() is not { Count: > 0 } others)
                    continue;
                (spot, vain) = (MiddleOf(others[_random.Next(others.Count)].Node), 0);
            }
        }

        private bool Click(Vector2 spot)
        {
            // Must come before the tap: it notes the window under the spot, whose time Notice
            // reads.
            LookAround(spot);
            var button = World.PointerEvents.Find(spot)?.GetInParents<Button>();
            var counts = false;
            if (button != null)
                button.Clicked += Notice;
            TapAt(game, Camera.WorldToScreen(spot));
            // Only a click raised during the tap counts; the frames played below come too late.
            if (button != null)
                button.Clicked -= Notice;
            game.Play(PausingFrames * Clock.FrameLength);
            return counts;

            void Notice()
            {
                counts = true;
                // A window noticed at 10.0 and clicked at 10.5 has stood 0.5 seconds, less than
                // Glance, and is recorded. A button outside any window is never recorded.
                if (button != _last && button!.Node.GetInParents<BaseWindow>() is { } window && World.Clock.RealTime - _seen[window] is < Glance and var seconds)
                    Unseen.Add($"{button} after {seconds:0.00} s");
                _last = button;
            }
        }

        /// <summary>Since when he has seen each window, or a part of it.</summary>
        private void LookAround(Vector2 spot)
        {
            const int steps = 6;
            var view = Camera.View;
            // Probes the middles of a grid of 36 cells: in a view 12 units wide they lie 1, 3, 5,
            // 7, 9 and 11 units from its left edge.
            var points = from x in Enumerable.Range(0, steps) from y in Enumerable.Range(0, steps) select view.Min + view.Size * new Vector2(x + 0.5f, y + 0.5f) / steps;
            // The spot is added because a small window under the finger could slip between the
            // points.
            var windows = points.Prepend(spot).Select(point => World.PointerEvents.Find(point)?.GetInParents<BaseWindow>()).OfType<BaseWindow>().ToHashSet();
            // A window out of sight is forgotten, so its time starts anew when it returns.
            foreach (var gone in _seen.Keys.Except(windows).ToList())
                _seen.Remove(gone);
            foreach (var window in windows)
                _seen.TryAdd(window, World.Clock.RealTime);
        }

        /// <summary>But for the tabs: he stays on his page.</summary>
        private List<Button> ButtonsInSight() =>
            [.. game.All<Button>().Where(static button => button.IsWithinReach && button.Get<ToolbarItemBehaviour>() == null)];

        /// <summary>
        /// Gives world coordinates, which Click turns into pixels; a node that is no RectNode makes
        /// the cast throw.
        /// </summary>
        private static Vector2 MiddleOf(Node node) => ((RectNode)node).WorldBounds.Center;
    }
}
