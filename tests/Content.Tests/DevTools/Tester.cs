/*
 * Starts a development build, brings it to the home screen of level 5 and works the debug menu as
 * a hand would, with keys and taps on the screen. Work, Type and Read all go through Open, which
 * shows the menu, picks the page's tab and unfolds its sections; the control is then looked up by
 * row title and node name. Click scrolls it into view and turns its place in the world into a
 * point to tap. These calls leave the menu open, so a test that needs it gone calls Close.
 */
using System.Numerics;
using Zorvel.Content.Tests.Modes;
using Zorvel.Desktop;
using Zorvel.DevTools;
using Zorvel.Framework.Builds;
using Zorvel.Modes;
using Zorvel.Modes.Boss;
using Zorvel.Modes.Classic;
using Zorvel.Services;

namespace Zorvel.Content.Tests.DevTools;

/// <summary>Somebody at the home screen of level 5 in a developers' build, who works its menu by hand.</summary>
internal sealed class Tester : IDisposable
{
    public Tester(Action<World>? prepare = null, Func<LaunchOptions, LaunchOptions>? launch = null)
    {
        // The development build is set first and the caller's change is applied to the result, so
        // a test can still choose another build.
        Game = new PlayedGame(prepare, launch: usual => (launch ?? (static same => same))(usual with { Build = BuildEnvironment.Development }));
        Game.PlayUntil($"enters {nameof(ZorvelGameLoopState)}");
        (Get<GeneralProgressService>().LevelShowNumber, Get<GeneralProgressService>().LevelIndex) = (5, 4);
        // The level was changed behind the game's back, so a restart is needed to load level 5.
        // The shown number is 5 and the index 4, since the index counts from zero.
        Get<RestartService>().Restart(Get<ZorvelStateMachine>());
        Game.PlayUntil($"enters {nameof(ZorvelPreLevelState)}");
        Game.Play(2);
    }

    public PlayedGame Game { get; }

    public World World => Game.World;

    public PlayerHand Hand => Game.Hand;

    public IEnumerable<string> Errors => Game.Errors;

    public Node Menu => World.Scenes.Find<DebugMenuController>()!.Node;

    public object? State => Get<IGameModesService>().RunningMachine()?.ActiveState;

    public T Get<T>() where T : class => Game.Get<T>();

    public Node Open(DebugPageType page)
    {
        // The key toggles the menu, so it is pressed only while the menu is closed; otherwise it
        // would close it.
        if (!Menu.IsActive)
            Hand.Key('d');
        Hand.Tap($"{page} tab");
        var view = Menu.GetInChildren<DebugPageView>()!.Node;
        // A section's first child is its toggle. Setting it to on, rather than clicking it, leaves
        // a section that is already open as it is.
        foreach (var section in Below(view).Where(static node => node.Name == "Section"))
            section.Children[0].Need<Toggle>().IsOn = true;
        World.Frame();
        return view;
    }

    public void Close()
    {
        if (Menu.IsActive)
            Hand.Key('d');
    }

    /// <summary>Clicks the first control of that name in a row of that title.</summary>
    public void Work(DebugPageType page, string row, string control) => Click(Find(page, row, control));

    public void Type(DebugPageType page, string row, string text, int field = 0)
    {
        Click(Rows(Open(page), row).Where(static node => node.Name == "Number").ElementAt(field));
        Hand.Type(text);
        Hand.Key(Keys.Enter);
    }

    /// <summary>
    /// Takes the last label under the named node, so in a row with a caption and a value the value
    /// should come last.
    /// </summary>
    public string Read(DebugPageType page, string name) =>
        Below(Open(page)).First(node => node.Name == name).GetAllInChildren<Label>().Last().PlainText;

    public void Click(Node control)
    {
        ScrollTo((RectNode)control);
        // Turns the control's centre into screen pixels, then into units from the picture's lower
        // corner. Tap counts y from the top, so y is flipped: 200 up in a picture 1000 high is
        // tapped at 800.
        var point = (World.Cameras.Main!.WorldToScreen(((RectNode)control).WorldBounds.Center) - World.Screen.Picture.Min) / World.Screen.PixelsPerUnit;
        Hand.Tap(point.X, World.Screen.PictureUnits.Y - point.Y);
    }

    public void GoToBoss()
    {
        Work(DebugPageType.Level, "", "Go to boss");
        Game.Play(3);
        Assert.IsType<ZorvelBossPreLevelState>(State);
    }

    /// <summary>
    /// Goes depth first, each node before those below it, and leaves out the node itself. For a
    /// page holding A, which holds B, and then C, it gives A, B, C.
    /// </summary>
    public static IEnumerable<Node> Below(Node node) => node.Children.SelectMany(static child => Below(child).Prepend(child));

    public void Dispose() => Game.Dispose();

    private Node Find(DebugPageType page, string row, string control) => Rows(Open(page), row).First(node => node.Name == control);

    /// <summary>
    /// A row is a node with the title as its name and a child called "Controls"; the children of
    /// that child are what can be clicked.
    /// </summary>
    private static IEnumerable<Node> Rows(Node page, string title) =>
        Below(page).Where(node => node.Name == "Controls" && node.Parent!.Name == title).SelectMany(static node => node.Children);

    private void ScrollTo(RectNode control)
    {
        if (control.GetInParents<ScrollView>() is not { } list)
            return;
        // Tries the top of the list first and goes to the bottom only if the control lies below
        // the visible part. Time is then played so that the list is at rest before its position is
        // read.
        list.NormalizedPosition = Vector2.One;
        if (control.WorldBounds.Bottom < list.Viewport.WorldBounds.Bottom)
            list.NormalizedPosition = Vector2.Zero;
        Game.Play(0.5f);
    }
}
