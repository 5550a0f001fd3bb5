/*
 * Runs PlayerHand against a single page with one button and checks that it taps, holds and
 * explains a refusal as a player would experience it. The constructor builds camera, canvas and
 * page, and since xUnit makes a new instance for each case, _clicks starts at zero every time.
 * Tests then change the button, its page or _group and compare the clicks counted.
 */
namespace Engine.Tests.Ui;

public class PlayerHandTests : IDisposable
{
    private readonly World _world = new();
    private readonly PlayerHand _hand;
    private readonly CanvasGroup _group = new();
    private readonly RectNode _button;
    private int _clicks;

    public PlayerHandTests()
    {
        _hand = new PlayerHand(_world);
        var camera = new CameraView();
        _world.Scenes.Put(new Node("Camera") { camera });
        // The lower edge lies 50 above the bottom and the button is 100 high, so its centre is 100
        // above the bottom. In a picture 1080 by 1920 counted from the top that is the point 540,
        // 1820 which the tests tap.
        _button = new RectNode("Play")
        {
            new Image(),
            new Button(() => _clicks++),
            new RectNode("Caption") { new Label(_world.Fonts.Text()) { Text = "START" } }.Filling(),
        }.Sized(200, 100).Pinned(Anchor.Bottom, 0, 50);
        var canvas = new Canvas();
        _world.Scenes.Put(new RectNode("Canvas") { canvas, new RayCaster(), new RectNode("Page") { _group, _button }.Filling() });
        canvas.HangOn(camera);
    }

    public void Dispose() => _world.Dispose();

    [Fact]
    public void Buttons_are_found_by_name_and_by_their_text()
    {
        _hand.Tap("Play");
        _hand.Tap("START");
        _hand.Tap(540, 1820);

        Assert.Equal(3, _clicks);
    }

    [Theory]
    [InlineData("covered", "Veil lies above it")]
    [InlineData("asleep", "Page is switched off")]
    [InlineData("faded", "it is invisible")]
    [InlineData("away", "it is outside the picture")]
    [InlineData("fading in", "it does not react now")]
    [InlineData("passes", "the pointer passes through it")]
    public void A_player_is_told_why_he_cannot_tap(string state, string reason)
    {
        // Each state spoils exactly one condition for a tap, so the reason can be traced to it.
        // WhyNot and Tap must agree: one names the obstacle, the other throws, and no click is
        // counted.
        switch (state)
        {
            case "covered": _button.Parent!.Add(new RectNode("Veil") { new Image() }.Filling()); break;
            // The page sleeps, not the button, and the reason must name the ancestor that is to
            // blame.
            case "asleep": _button.Parent!.SetActive(false); break;
            case "faded": _group.Alpha = 0; break;
            case "away": _button.AnchoredPosition += new System.Numerics.Vector2(2000, 0); break;
            case "fading in": _group.Interactable = false; break;
            case "passes": _group.BlocksRayCasts = false; break;
        }

        Assert.Equal(reason, _hand.WhyNot("Play"));
        Assert.Throws<OutOfReachException>(() => _hand.Tap("Play"));
        Assert.Equal(0, _clicks);
    }

    [Fact]
    public void A_partly_covered_button_is_tapped_where_it_can_be_seen()
    {
        // The veil leaves 480 free on the right, so on a page 1080 wide it covers 0 to 600. The
        // button reaches from 440 to 640: its centre is hidden and only the last 40 can be tapped.
        _button.Parent!.Add(new RectNode("Veil") { new Image() }.Spanning(Anchor.BottomLeft, Anchor.TopRight, right: 480));

        _hand.Tap("Play");

        Assert.Equal(1, _clicks);
    }

    [Fact]
    public void Holding_repeats_on_down_and_a_plain_button_in_a_fade_gives_no_click()
    {
        var repeating = new Repeating();
        _button.Add(repeating);
        _group.Interactable = false;

        Assert.Throws<OutOfReachException>(() => _hand.Hold("Play", 0.75f));
        // A tap at a bare point does not throw as the tap by name does, but the resting group
        // still keeps the button from clicking.
        _hand.Tap(540, 1820);
        Assert.Equal(0, _clicks);
        // Presses sent so far must not enter the count of the hold below.
        repeating.Clicks = 0;
        _group.Interactable = true;
        _hand.Hold("Play", 0.75f);

        // One click on the press, then at 0.5, 0.6 and 0.7 seconds. The next would be due at 0.8,
        // after the release.
        Assert.Equal(4, repeating.Clicks);
    }

    /// <summary>Clicks when pressed, after half a second, and ten times a second from then on.</summary>
    private sealed class Repeating : Component, IPointerDown, IPointerUp
    {
        public int Clicks { get; set; }

        public void OnPointerDown(PointerEvent pointer) => StartRoutine(Repeat());

        public void OnPointerUp(PointerEvent pointer) => StopRoutines();

        private IEnumerator<Pause> Repeat()
        {
            Clicks++;
            yield return Pause.Seconds(0.5f);
            // The release already stops the routine through OnPointerUp; this check also ends it
            // if the input is no longer pressed when a pause runs out.
            while (World.Input.IsPressed)
            {
                Clicks++;
                yield return Pause.Seconds(0.1f);
            }
        }
    }
}
