/*
 * Checks the life of panels: loading a template, sharing one copy between callers, layering,
 * closing, and removal with a mode. The constructor wires the real panel services into a World's
 * container, and tests ask for panels through GetPanel. Two panels differ by design: SettingsPanel
 * keeps its template and opens at once, while MailPanel loads and unloads and needs frames to
 * arrive. Pausing shows in the World's clock, whose scale is 0 while a window holds a pause and 1
 * otherwise.
 */
using Zorvel.Framework;
using Zorvel.Framework.Panels;
using Zorvel.Framework.Ui;

namespace Zorvel.Tests.Framework.Panels;

public class PanelTests : IDisposable
{
    private readonly World _world = new(new WorldOptions { Scripted = true, Content = typeof(TestPanels).Assembly });
    private readonly IPanelService _panels;
    private readonly List<string> _events = [];

    public PanelTests()
    {
        var services = _world.Container;
        services.Bind<IPanelService, PanelService>();
        services.Bind<IUIFactory, UIFactory>();
        services.Bind<IPanelStorage, PanelStorage>();
        // SettingsPanel outlives a mode; MailPanel goes with it and unloads when closed.
        // PausePanel points to a template that does not exist, so that opening it fails.
        services.BindInstance(new PanelsStaticData(
            new(PanelName.SettingsPanel, AssetReference.To(TestPanels.SettingsPanel), PanelLayer.Popup, PanelLifetime.Application),
            new(PanelName.MailPanel, AssetReference.To(TestPanels.MailPanel), PanelLayer.OverPopup, PanelLifetime.Mode, UnloadAfterClose: true),
            new(PanelName.PausePanel, new AssetReference<Template>("TestPanels/Gone"), PanelLayer.Popup, PanelLifetime.Application, UnloadAfterClose: true)));
        services.Bind<ICameraService, CameraService>();
        services.Bind<IGlobalFactory, GlobalFactory>().With(new GlobalFactoryConfig
        {
            Camera = new Template("Camera", () => new Node { new CameraView() }),
            UIRoot = new Template("UIRoot", () => new RectNode { new Canvas() }),
        });
        services.Resolve<ICameraService>().Initialize();
        Finish(services.Resolve<IUIFactory>().Initialize());
        _panels = services.Resolve<IPanelService>();
        _world.Events.Written += line => _events.Add($"{line.Thing} {line.Happened}");
    }

    public void Dispose() => _world.Dispose();

    /// <summary>
    /// The numbers are written out because they must not change: another result from GenerateIndex
    /// would no longer match numbers already in use. An empty name gives 0.
    /// </summary>
    [Theory]
    [InlineData("", 0)]
    [InlineData("SettingsPanel", 644294158)]
    [InlineData("MailPanel", 1676237292)]
    public void Names_have_lasting_numbers(string name, int number) => Assert.Equal(number, IndexGenerator.GenerateIndex(name));

    [Fact]
    public void A_panel_with_a_wrong_number_is_told_the_right_one()
    {
        // The entry pairs the name PausePanel with the template of MailPanel. WarmUp must fail,
        // and its message must carry 1676237292, the number that belongs to "MailPanel".
        var mistaken = new PanelData(PanelName.PausePanel, AssetReference.To(TestPanels.MailPanel), PanelLayer.Popup, PanelLifetime.Mode);
        var storage = new PanelStorage(new PanelsStaticData(mistaken), _world);
        var start = storage.WarmUp();
        Finish(start);

        Assert.Contains("1676237292", start.Exception!.Message);
    }

    [Fact]
    public void A_panel_whose_template_stays_is_opened_within_the_call_and_only_once()
    {
        var opened = _panels.GetPanel<DefaultWindow>(PanelName.SettingsPanel);

        // No frame is run between the call and this check, so the task must already be complete
        // when GetPanel returns. OpenSettings relies on this when it reads Result directly.
        Assert.True(opened.IsCompleted);
        Assert.Same(opened.Result, _panels.GetPanel<DefaultWindow>(PanelName.SettingsPanel).Result);
    }

    [Fact]
    public void Two_who_ask_for_a_panel_that_is_loading_get_the_same_copy()
    {
        // Remote assets keep the first request pending while the second arrives, so the second has
        // to join it. One "created" event proves that no spare copy was built and thrown away.
        _world.Assets.Remote = new RemoteAssets();
        var first = _panels.GetPanel<TestPanels.MailWindow>(PanelName.MailPanel, _world.Container);
        var second = _panels.GetPanel<TestPanels.MailWindow>(PanelName.MailPanel, _world.Container);

        Finish(second);

        Assert.Same(first.Result, second.Result);
        Assert.Single(_events, "MailPanel panel created");
    }

    [Fact]
    public void A_panel_that_cannot_be_made_can_be_asked_for_again()
    {
        // The second round would go wrong if the failed attempt stayed registered as a loading or
        // existing panel.
        for (var i = 0; i < 2; i++)
        {
            var failed = _panels.GetPanel<DefaultWindow>(PanelName.PausePanel);
            Finish(failed);
            Assert.IsType<KeyNotFoundException>(failed.Exception!.InnerException);
        }
        Assert.False(_panels.IsPanelExist(PanelName.PausePanel));
    }

    [Fact]
    public void A_destroyed_panel_gives_its_template_back_and_is_made_anew()
    {
        var before = _world.Assets.Count;
        var first = Open();
        Assert.Equal(before + 1, _world.Assets.Count);

        // The repeated call finds no panel and must not release the template twice, which would
        // make the asset count fall below its starting value.
        _panels.DestroyPanel<TestPanels.MailWindow>();
        _panels.DestroyPanel<TestPanels.MailWindow>();

        Assert.Equal(before, _world.Assets.Count);
        Assert.False(_panels.IsPanelExist(PanelName.MailPanel));
        Assert.NotSame(first, Open());
    }

    [Fact]
    public void A_panel_that_went_with_its_parent_counts_as_closed()
    {
        var first = Open();
        // The node is destroyed behind the service's back, without DestroyPanel. The service must
        // notice that its panel is gone and build another.
        first.Node.Destroy();
        _world.Frame();

        Assert.NotSame(first, Open());
    }

    [Fact]
    public void A_panel_lies_on_its_layer_whenever_it_was_made()
    {
        var mail = Open();
        var settings = OpenSettings();

        // MailPanel is opened first yet must lie on top, because the order comes from its layer,
        // OverPopup above Popup, and not from the time of opening.
        Assert.True(mail.Node.Need<Canvas>().Order > settings.Node.Need<Canvas>().Order);
    }

    [Fact]
    public void A_mode_takes_its_panels_and_their_pauses_along()
    {
        var (mail, settings) = (Open(), OpenSettings());
        mail.GamePause.Take();

        _panels.DestroyModePanels();
        _world.Frame();

        // The mail panel is gone, the settings panel remains and the clock runs at 1 again. A
        // pause that outlived its window would leave the game frozen at 0.
        Assert.Equal((false, true, 1f), (Existence.Exists(mail), Existence.Exists(settings), _world.Clock.Scale));
    }

    [Fact]
    public void A_panel_that_arrives_after_its_mode_is_not_opened()
    {
        _world.Assets.Remote = new RemoteAssets();
        var first = _panels.GetPanel<TestPanels.MailWindow>(PanelName.MailPanel, _world.Container);
        var second = _panels.GetPanel<TestPanels.MailWindow>(PanelName.MailPanel, _world.Container);

        // Both requests are still loading when the mode ends, so there is no panel to destroy yet.
        // The service must cancel the waiting tasks and discard what arrives later.
        _panels.DestroyModePanels();
        Finish(second);

        Assert.Equal((true, true), (first.IsCanceled, second.IsCanceled));
        Assert.False(_panels.IsPanelExist(PanelName.MailPanel));
    }

    [Fact]
    public void A_window_releases_only_its_own_pause_and_can_hand_it_on()
    {
        var (mail, settings) = (Open(), OpenSettings());
        // Taking a pause twice counts as one, since a single Hide is enough to let go of it. Mail
        // holds none at first, so hiding it leaves the scale at 0; after HandTo it is the holder,
        // and its Hide brings the scale back to 1.
        settings.GamePause.Take();
        settings.GamePause.Take();

        mail.Hide();
        Assert.Equal(0, _world.Clock.Scale);

        settings.GamePause.HandTo(mail.GamePause);
        settings.Hide();
        Assert.Equal(0, _world.Clock.Scale);

        mail.Hide();
        Assert.Equal(1, _world.Clock.Scale);
    }

    [Fact]
    public void A_lock_outlasts_a_fade_and_unlocking_shows_nothing()
    {
        var window = OpenSettings();
        window.ShowDuration = 0.2f;
        window.HideImmediately();

        var fade = window.ShowAsync();
        // The lock is set in the middle of the 0.2 second fade. The end of the fade must not make
        // the window interactable, though it still blocks the clicks behind it.
        window.IsLocked = true;
        Finish(fade);
        Assert.Equal((true, false), (window.CanvasGroup.BlocksRayCasts, window.CanvasGroup.Interactable));

        window.HideImmediately();
        // Unlocking a hidden window must leave both flags off, or an unseen window would catch
        // input.
        window.IsLocked = false;
        Assert.Equal((false, false), (window.CanvasGroup.BlocksRayCasts, window.CanvasGroup.Interactable));
    }

    private DefaultWindow OpenSettings() => _panels.GetPanel<DefaultWindow>(PanelName.SettingsPanel).Result;

    private TestPanels.MailWindow Open()
    {
        var panel = _panels.GetPanel<TestPanels.MailWindow>(PanelName.MailPanel, _world.Container);
        Finish(panel);
        return panel.Result;
    }

    private void Finish(Task task)
    {
        // Panels load while frames run, so waiting means stepping the World, with 1000 frames as
        // the limit.
        for (var frames = 0; !task.IsCompleted && frames < 1000; frames++)
            _world.Frame();
    }
}
