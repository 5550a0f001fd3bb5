/*
 * Drives text fields, drop-downs, toggles and sliders through simulated input and checks the
 * values and events that come out. xUnit makes a new instance for each test, so the world, the
 * camera and the log are never shared between tests. A test builds a control, hands it to Show,
 * which wraps it in a canvas hung on the camera, and then taps, types or sets properties. Handlers
 * write to the log, so its exact content also proves which actions raised no event.
 */
namespace Engine.Tests.Ui;

public class WidgetTests : IDisposable
{
    private readonly World _world = new();
    private readonly PlayerHand _hand;
    private readonly CameraView _camera = new();
    private readonly List<string> _log = [];

    public WidgetTests()
    {
        _hand = new PlayerHand(_world);
        _world.Scenes.Put(new Node("Camera") { _camera });
    }

    public void Dispose() => _world.Dispose();

    /// <summary>
    /// Typing before the tap and after Enter leaves no trace in the log. In between, '_' is refused
    /// once without a Changed, Left puts the caret before the 1, and Backspace then removes the b,
    /// giving "a1". Assigning the same "a1" again raises nothing, hence the single entry.
    /// </summary>
    [Fact]
    public void A_field_takes_the_characters_that_its_filter_lets_through()
    {
        var refused = 0;
        var label = new Label(_world.Fonts.Text());
        var field = new TextField(label) { Filter = c => char.IsAsciiLetterOrDigit(c) ? c : Refuse() };
        field.Changed += text => _log.Add(text);
        field.EditEnded += text => _log.Add($"end {text}");
        Show(new RectNode("Field") { new Image(), field, new RectNode { label }.Filling() }.Sized(400, 80));

        _hand.Type("no");
        _hand.Tap("Field");
        foreach (var key in "a_b1")
            _hand.Key(key);
        _hand.Key(Keys.Left);
        _hand.Key(Keys.Backspace);
        field.Text = "a1";
        _hand.Key(Keys.Enter);
        _hand.Type("no");

        Assert.Equal(["a", "ab", "ab1", "a1", "end a1"], _log);
        Assert.Equal(1, refused);

        char? Refuse()
        {
            refused++;
            return null;
        }
    }

    /// <summary>
    /// The order within the burst matters: "Player" is six letters and six erasures follow. Erasing
    /// first would leave "PlayerOlga", and erasing last would leave "Play".
    /// </summary>
    [Fact]
    public void All_that_is_written_and_taken_back_within_one_slow_frame_counts()
    {
        var label = new Label(_world.Fonts.Text());
        var field = new TextField(label);
        Show(new RectNode("Field") { new Image(), field, new RectNode { label }.Filling() }.Sized(400, 80));
        _hand.Tap("Field");

        _hand.Type("Player\b\b\b\b\b\bOlga");

        Assert.Equal("Olga", field.Text);
    }

    /// <summary>
    /// "Player" already fills MaxLength, so the marked text must go before the new letter is
    /// measured against the limit. A backspace takes the whole marked text, not one letter. A
    /// refused '_' must not merely drop the mark, or the 'a' after it would find no room.
    /// </summary>
    [Theory]
    [InlineData("Olga", "Olga")]
    [InlineData("\bO", "O")]
    [InlineData("_a", "a")]
    public void What_is_typed_first_takes_the_place_of_a_marked_text(string typed, string expected)
    {
        var label = new Label(_world.Fonts.Text());
        var field = new TextField(label) { Text = "Player", MaxLength = 6, Filter = c => c == '_' ? null : c };
        Show(new RectNode("Field") { new Image(), field, new RectNode { label }.Filling() }.Sized(400, 80));
        field.Activate(marked: true);

        _hand.Type(typed);

        Assert.Equal(expected, field.Text);
    }

    /// <summary>
    /// The second click lands in a field that is already being edited, and it must leave the text
    /// marked, or the 2 would join the "-1" instead of replacing it.
    /// </summary>
    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    public void A_number_that_was_clicked_gives_way_to_what_is_typed(int clicks)
    {
        var label = new Label(_world.Fonts.Text());
        var field = new TextField(label) { Text = "-1", IsMarkedByClick = true };
        Show(new RectNode("Field") { new Image(), field, new RectNode { label }.Filling() }.Sized(400, 80));

        for (var click = 0; click < clicks; click++)
            _hand.Tap("Field");
        _hand.Type("2");

        Assert.Equal("2", field.Text);
    }

    /// <summary>
    /// The handler calls Activate from inside EditEnded, so the field must still be editing after
    /// the first outside tap, when the text has two letters. The "c" is then added to "ab" rather
    /// than replacing it, and with three letters the second tap ends the editing for good.
    /// </summary>
    [Fact]
    public void A_press_elsewhere_ends_writing_and_the_handler_may_begin_again()
    {
        var label = new Label(_world.Fonts.Text());
        var field = new TextField(label);
        field.EditEnded += text =>
        {
            if (text.Length < 3)
                field.Activate();
        };
        Show(new RectNode("Field") { new Image(), field, new RectNode { label }.Filling() }.Sized(400, 80));
        field.Activate();

        _hand.Type("ab");
        _hand.Tap(20, 20);
        Assert.True(field.IsEditing);
        _hand.Type("c");
        _hand.Tap(20, 20);

        Assert.False(field.IsEditing);
        Assert.Equal("abc", field.Text);
    }

    /// <summary>
    /// Uses its own input source instead of the hand, because the key must stay down over many
    /// frames. Between 10 and 20 of the 40 letters may go during the 60 held frames; a repeat timer
    /// that counted the 300 idle frames before would erase far more.
    /// </summary>
    [Fact]
    public void A_held_key_repeats_however_long_the_player_thought_before()
    {
        var hand = new ScriptedInput();
        _world.Input.Source = hand;
        var label = new Label(_world.Fonts.Text());
        var field = new TextField(label) { Text = new string('x', 40) };
        Show(new RectNode("Field") { field, new RectNode { label }.Filling() });
        field.Activate();
        Pass(5);

        hand.PressKey(Keys.Backspace);
        Pass(1);
        hand.ReleaseKey(Keys.Backspace);
        Pass(1);

        Assert.InRange(field.Text.Length, 20, 30);
    }

    /// <summary>
    /// Value is set to 1 before the handler is attached, so only the tap on "Hard" is logged, as
    /// index 2. The second opening is closed by a tap outside without choosing, and setting Value
    /// to the 2 it already has raises nothing.
    /// </summary>
    [Fact]
    public void A_drop_down_opens_chooses_and_closes()
    {
        var font = _world.Fonts.Text();
        var caption = new Label(font);
        var choice = new DropDown(caption, text => new RectNode { new Image(), new Label(font) { Text = text } }.Sized(300, 60));
        Show(new RectNode("Choice") { new Image(), choice, new RectNode { caption }.Filling() }.Sized(300, 60).Pinned(Anchor.Bottom));
        choice.AddOptions("None", "Easy", "Hard");
        choice.Value = 1;
        choice.Changed += index => _log.Add($"{index}");

        _hand.Tap("Choice");
        _hand.Tap("Hard");
        _world.Frame();
        _hand.Tap("Choice");
        _hand.Tap(20, 20);
        choice.Value = 2;

        Assert.Equal(["2"], _log);
        Assert.Equal("Hard", caption.Text);
        Assert.False(choice.IsOpen);
    }

    [Fact]
    public void Toggles_tell_every_change_of_their_value()
    {
        var toggle = new Toggle { IsOn = true };
        Show(new RectNode("Toggle") { new Image(), toggle });
        toggle.Changed += value => _log.Add($"changed to {value}");

        toggle.IsOn = true;
        _hand.Tap("Toggle");
        _hand.Tap("Toggle");

        Assert.Equal(["changed to False", "changed to True"], _log);
    }

    /// <summary>
    /// The second tap hits the toggle that is already on, and it must stay on: a tap cannot leave
    /// the group without a chosen member.
    /// </summary>
    [Fact]
    public void Of_a_group_one_toggle_is_on()
    {
        var group = new ToggleGroup();
        var (one, two) = (new Toggle { Group = group, IsOn = true }, new Toggle { Group = group });
        Show(new RectNode { new RectNode("One") { new Image(), one }.At(-200, 0), new RectNode("Two") { new Image(), two }.At(200, 0) });

        _hand.Tap("Two");
        _hand.Tap("Two");

        Assert.Equal((false, true), (one.IsOn, two.IsOn));
    }

    /// <summary>
    /// The tap lands in the middle of the range 10 to 20, giving 15. Lowering Max to 14 pulls the
    /// value down and reports it; 100 is then cut to the same 14 and stays silent. The handle ends
    /// at (14 - 10) / (14 - 10) = 1.
    /// </summary>
    [Fact]
    public void A_slider_follows_the_finger_and_its_range()
    {
        var slider = new Slider { Min = 10, Max = 20, Value = 12 };
        slider.Changed += value => _log.Add($"{value:0.#}");
        var handle = new RectNode("Handle");
        slider.Handle = handle;
        Show(new RectNode("Slider") { new Image(), slider, handle }.Sized(400, 60));

        _hand.Tap("Slider");
        slider.Max = 14;
        slider.Value = 100;

        Assert.Equal(["15", "14"], _log);
        Assert.Equal(1, handle.AnchorMin.X);
    }

    /// <summary>
    /// Counts a second as 60 frames, whatever time the test itself takes.
    /// </summary>
    private void Pass(int seconds)
    {
        for (var i = 0; i < 60 * seconds; i++)
            _world.Frame();
    }

    private void Show(RectNode element)
    {
        var canvas = new Canvas();
        _world.Scenes.Put(new RectNode("Canvas") { canvas, new RayCaster(), element });
        canvas.HangOn(_camera);
    }
}
