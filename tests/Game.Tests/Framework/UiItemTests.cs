using System.Numerics;
using Zorvel.Framework.Ui;

namespace Zorvel.Tests.Framework;

public class UiItemTests : IDisposable
{
    private readonly World _world = new();
    private readonly ScriptedInput _hands = new();
    private readonly List<string> _log = [];

    public UiItemTests()
    {
        _world.Input.Source = _hands;
        _world.Scenes.Put(new Node("Camera") { new CameraView() });
    }

    public void Dispose() => _world.Dispose();

    [Fact]
    public void Without_a_duration_an_item_is_shown_within_the_call()
    {
        var window = Put(new Window(_log));

        window.Show(() => _log.Add("callback"));
        var shown = window.ShowAsync();

        Assert.Equal(["shown", "callback", "shown"], _log);
        Assert.True(shown.IsCompleted);
    }

    [Fact]
    public void A_delayed_item_keeps_presses_from_what_lies_behind_at_once_and_reacts_when_it_is_seen()
    {
        var window = Put(new Window(_log) { Delay = 2 });
        window.HideImmediately();
        _world.Clock.Scale = 0;

        window.Show();
        Play(1.9f);
        Assert.Equal((true, false, 0f), (window.CanvasGroup.BlocksRayCasts, window.CanvasGroup.Interactable, window.CanvasGroup.Alpha));
        Play(0.2f);
        Assert.Equal((true, true, 1f), (window.CanvasGroup.BlocksRayCasts, window.CanvasGroup.Interactable, window.CanvasGroup.Alpha));
    }

    [Fact]
    public void Hiding_takes_over_from_a_running_fade_in()
    {
        var window = Put(new Window(_log) { ShowDuration = 1, HideDuration = 1 });
        window.HideImmediately();
        window.Show(() => _log.Add("callback"));
        var shown = window.ShowAsync();
        Play(0.5f);
        var seen = window.CanvasGroup.Alpha;

        window.Hide();
        Play(2 / 60f);

        Assert.True(shown.IsCompleted);
        Assert.InRange(window.CanvasGroup.Alpha, seen / 2, seen);
        Play(2);
        Assert.Equal(0, window.CanvasGroup.Alpha);
        Assert.Empty(_log);
    }

    [Fact]
    public void A_close_button_hides_its_window()
    {
        var close = new DefaultButton();
        var window = Put(new Window(_log) { CloseButtons = { close } }, new RectNode("Close") { close });

        Tap(1);

        Assert.Equal(0, window.CanvasGroup.Alpha);
        Assert.False(close.IsVisibleAndInteractable);
    }

    [Theory]
    [InlineData(1, 1)]
    [InlineData(45, 4)]
    public void A_held_button_clicks_again_and_again(int frames, int clicks)
    {
        var count = 0;
        var button = Put(new HoldButton());
        button.OnClicked += () => count++;

        Tap(frames);
        Play(1);

        Assert.Equal(clicks, count);
    }

    [Fact]
    public void A_locked_button_does_nothing_also_while_it_is_held()
    {
        var count = 0;
        var button = Put(new HoldButton());
        button.OnClicked += () => button.IsLocked = ++count == 1;

        Press(0);
        Play(1);
        button.Click();
        button.InvokeClick();

        Assert.Equal(1, count);
        _hands.IsPressed = false;
        (button.IsLocked, button.LooksOff) = (false, true);
        Play(0.1f);
        button.Click();
        Assert.Equal(2, count);
    }

    [Fact]
    public void Sliding_off_ends_the_clicks_and_keeps_the_button_pressed()
    {
        var count = 0;
        var button = Put(new HoldButton());
        button.OnClicked += () => count++;
        Press(0);

        _hands.Pointer = OnScreen(400);
        Play(1);

        Assert.Equal((1, 0.95f), (count, button.Node.LocalScale.X));
        _hands.IsPressed = false;
        Play(0.1f);
        Assert.Equal(1, button.Node.LocalScale.X);
    }

    [Fact]
    public void A_button_that_does_not_react_is_not_pressed()
    {
        var button = Put(new DefaultButton());
        button.CanvasGroup.Interactable = false;

        Press(0);

        Assert.Equal(1, button.Node.LocalScale.X);
    }

    [Fact]
    public void Bumping_again_and_again_never_shrinks_the_target()
    {
        var target = _world.Scenes.Spawn("Target").Scaled(2);

        for (var i = 0; i < 5; i++)
        {
            UITools.BumpScale(target, 0);
            Play(0.05f);
        }
        Play(1);

        Assert.Equal(new Vector2(2), target.LocalScale);
    }

    [Theory]
    [InlineData(0, 0)]
    [InlineData(5, 0.5f)]
    [InlineData(9, 1)]
    public void A_view_scrolls_until_an_item_is_in_its_middle(int item, float position)
    {
        var content = new RectNode("Content").Spanning(Anchor.BottomLeft, Anchor.BottomRight, bottom: 0, top: -1100);
        var items = Enumerable.Range(0, 11).Select(i => new RectNode($"{i}").Sized(100, 100).Pinned(Anchor.BottomLeft, 0, i * 100)).ToList();
        items.ForEach(content.Add);
        var view = new ScrollView(content);
        _world.Scenes.Put(new RectNode("View") { view, content }.Sized(300, 300));

        view.FocusOnItem(items[item]);

        Assert.Equal(position, view.NormalizedPosition.Y, 3);
    }

    private T Put<T>(T item, params RectNode[] inside) where T : BaseUIItem
    {
        var node = new RectNode("Item") { new Image(), item }.Sized(100, 100);
        foreach (var child in inside)
        {
            child.Add(new Image());
            node.Add(child);
        }
        _world.Scenes.Put(new RectNode("Canvas") { new Canvas(), new RayCaster(), node }.Covering(_world.Screen));
        return item;
    }

    private void Tap(int frames)
    {
        Press(0);
        Play((frames - 1) / 60f);
        _hands.IsPressed = false;
        Play(1 / 60f);
    }

    private void Press(float x)
    {
        _hands.Pointer = OnScreen(x);
        _hands.IsPressed = true;
        Play(1 / 60f);
    }

    private Vector2 OnScreen(float x) => _world.Screen.Size / 2 + new Vector2(x, 0);

    private void Play(float seconds)
    {
        for (var frames = (int)MathF.Round(seconds * 60); frames > 0; frames--)
            _world.Frame();
    }

    private sealed class Window(List<string> log) : BaseWindow
    {
        protected override void OnShown() => log.Add("shown");
    }
}
