using System.Globalization;
using System.Numerics;
using Zorvel.Config;
using Zorvel.Content.Cards;
using Zorvel.Content.Showcases;
using Zorvel.Content.Sounds;
using Zorvel.Desktop.Server;
using Zorvel.Desktop.Store;
using Zorvel.Framework.Scenes;
using Zorvel.Framework.Startup;
using Zorvel.Framework.Vexo;
using Zorvel.Progress.Server;
using Zorvel.Shop.Store;

namespace Zorvel.Desktop;

/// <summary>The whole program: a running game, and the window and loudspeakers it may have.</summary>
public sealed class ZorvelProgram : IDisposable
{
    private const string Portrait = "avatars/avatar-1";
    private const int IconSize = 128;

    private readonly LaunchOptions _options;
    private Window? _window;
    private Speakers? _speakers;

    /// <param name="adjust">Lets a test change how the game runs.</param>
    public ZorvelProgram(LaunchOptions options, Func<WorldOptions, WorldOptions>? adjust = null)
    {
        CultureInfo.DefaultThreadCurrentCulture = CultureInfo.CurrentCulture = CultureInfo.InvariantCulture;
        _options = options;
        var settings = BuildSettings.Read(options.DataFolder);
        settings = settings with { Kind = options.Build ?? settings.Kind };
        settings = options.Server == null ? settings : settings.With(options.Server);
        var worldOptions = new WorldOptions
        {
            Seed = Environment.TickCount,
            DataFolder = options.DataFolder,
            UserFolder = options.UserFolder,
            Version = settings.Version,
            Language = options.Language,
            CacheFolder = new DataFolder(options.DataFolder).Cache,
            ScreenSize = new Vector2(options.Width, options.Height),
            Content = typeof(SoundGroups).Assembly,
            MixerGroups = SoundGroups.All,
        };
        World = new World(adjust?.Invoke(worldOptions) ?? worldOptions);
        OwnPages.Serve(World, settings);
        if (settings is { NamesServer: false, Servers: not [] })
            Notices.Of(World).Add(Notices.ServerOfOtherBuild, BuildSettings.FileName);
        (settings.NamesServer ? settings : settings.With(StandInFor(settings).Serve(World))).AddTo(World, options.Configure);
        World.Container.BindInstance(new LocalGamesAccount());
        World.Container.BindInstance<IVKManager>(new LocalVexoKit(World));
        World.Container.BindInstance<IPlatformStore>(Store = new LocalStore(World));
        VexoKitApp.Init();
    }

    public World World { get; }

    public LocalStore Store { get; }

    public Window? Window => _window;

    /// <summary>For a player: window, sound and mouse, until he has enough.</summary>
    public void Play()
    {
        using var signals = new EndSignals();
        World.Log.Written += static line => Console.Error.Say($"{line.Channel}: {line.Text}");
        World.Screen.IsSeen = true;
        BeginWhileWindowOpens();
        World.Enter();
        World.Input.Source = _window!.Input;
        ShowIcon(_window).Forget();
        _speakers = new Speakers(World);
        new GameLoop(World, _window, signals).Run();
    }

    /// <summary>Shows a card instead of the game, until the player closes it or its window.</summary>
    /// <param name="note">In plain letters, for what a player has to read exactly.</param>
    public void OnlyTell(string textKey, string note = "")
    {
        using var signals = new EndSignals();
        OpenWindow();
        World.Enter();
        World.Input.Source = _window!.Input;
        World.Scenes.Open("Notice", [new Node("Camera") { new CameraView() }]);
        Tell().Forget();
        new GameLoop(World, _window, signals).Run();

        async Task Tell()
        {
            await InfoCard.Show(World, VexoKit.getLocalizedString("ui/notice/title"), VexoKit.getLocalizedString(textKey), note);
            World.Quit();
        }
    }

    public void OpenWindow()
    {
        _window = NewWindow();
        _window.Show(World);
    }

    /// <summary>Begins the game, or shows what was asked for instead; it goes on as frames pass.</summary>
    public void Start() =>
        (_options.Showcase is { } showcase ? Show(showcase) : World.Scenes.Load(SceneNames.LoadingScene)).Forget();

    public async Task Show(string showcase)
    {
        var shown = Showcase.Find(showcase);
        await World.Drawings.Load(shown.Drawings);
        World.Scenes.Open(showcase, shown.Build(World));
    }

    /// <summary>A running service of the game by its type, for those who look into it.</summary>
    public object? FindService(Type type) => (World.Scenes.Active.Container ?? World.Container).TryResolve(type);

    public void Dispose()
    {
        World.Dispose();
        _speakers?.Dispose();
        _window?.Dispose();
        (_speakers, _window) = (null, null);
    }

    private LocalServer StandInFor(BuildSettings settings) => _options.StandIn ?? new LocalServer(settings.Publisher.AppKey, World.DataFolder);

    private async Task ShowIcon(Window window) =>
        window.SetIcon(await World.Workers.Run(() => World.Drawings.Paint(Portrait, IconSize, IconSize)));

    private Window NewWindow() => new("Zorvel", _options.Width, _options.Height, _options.FitsScreen);

    /// <summary>Opening a window takes a third of the start.</summary>
    private void BeginWhileWindowOpens()
    {
        using var isOpen = new ManualResetEventSlim();
        var beginning = Task.Run(() => Begin(isOpen));
        try
        {
            _window = NewWindow();
        }
        finally
        {
            isOpen.Set();
            beginning.Wait();
        }
        _window.Show(World);
    }

    private void Begin(ManualResetEventSlim isOpen)
    {
        World.Enter();
        Start();
        World.Frame();
        // The home screen needs it.
        World.Workers.Run(() => { ConfigAssets.Of(World); }).Forget();
        while (!isOpen.Wait(TimeSpan.FromSeconds(Clock.FrameLength)) && !World.IsOver)
            World.Frame();
    }
}

/// <summary>Desktops have no games account, so nobody is signed in to one, unless a test gives a code.</summary>
public sealed class LocalGamesAccount : IGamesAccount
{
    public string Code { get; set; } = "";

    public Task<bool> Authenticate() => Task.FromResult(Code != "");

    public Task<string> RequestServerSideAccess() => Task.FromResult(Code);
}
