using Zorvel.Framework;
using Zorvel.Framework.Cameras;
using Zorvel.Framework.Loading;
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
        services.Bind<IPanelStorage, PanelStorage>().With(new PanelsStaticData(
            new(PanelName.SettingsPanel, AssetReference.To(TestPanels.SettingsPanel)),
            new(PanelName.MailPanel, AssetReference.To(TestPanels.MailPanel), UnloadAfterClose: true),
            new(PanelName.PausePanel, new AssetReference<Template>("TestPanels/Gone"), UnloadAfterClose: true)));
        services.Bind<IAddressableLoadService, AddressableLoadService>();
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

    [Theory]
    [InlineData("", 0)]
    [InlineData("SettingsPanel", 644294158)]
    [InlineData("MailPanel", 1676237292)]
    public void Names_have_lasting_numbers(string name, int number) => Assert.Equal(number, IndexGenerator.GenerateIndex(name));

    [Fact]
    public void A_panel_whose_template_stays_is_opened_within_the_call_and_only_once()
    {
        var opened = _panels.GetPanel<DefaultWindow>(PanelName.SettingsPanel);

        Assert.True(opened.IsCompleted);
        Assert.Same(opened.Result, _panels.GetPanel<DefaultWindow>(PanelName.SettingsPanel).Result);
    }

    [Fact]
    public void Two_who_ask_for_a_panel_that_is_loading_get_the_same_copy()
    {
        _world.Assets.Remote = new RemoteAssets();
        var first = _panels.GetPanel<TestPanels.MailWindow>(PanelName.MailPanel);
        var second = _panels.GetPanel<TestPanels.MailWindow>(PanelName.MailPanel);

        Finish(second);

        Assert.Same(first.Result, second.Result);
        Assert.Single(_events, "MailPanel panel created");
    }

    [Fact]
    public void A_panel_that_cannot_be_made_can_be_asked_for_again()
    {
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
        first.Node.Destroy();
        _world.Frame();

        Assert.NotSame(first, Open());
    }

    private TestPanels.MailWindow Open()
    {
        var panel = _panels.GetPanel<TestPanels.MailWindow>(PanelName.MailPanel);
        Finish(panel);
        return panel.Result;
    }

    private void Finish(Task task)
    {
        for (var frames = 0; !task.IsCompleted && frames < 1000; frames++)
            _world.Frame();
    }
}
