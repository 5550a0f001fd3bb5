using Zorvel.Framework.Ui;
using Zorvel.Framework.Vexo;

namespace Zorvel.Framework.Startup;

/// <summary>What the player sees from the first moment until the first mode is ready.</summary>
public sealed class LoadingScreenComponent : BaseWindow
{
    /// <summary>That of the game that runs here, until it is destroyed.</summary>
    public static LoadingScreenComponent? Instance => World.Current.Scenes.Find<LoadingScreenComponent>();

    public required SupportButtonComponent SupportButton { get; init; }

    public void SelfDestroy() => Node.Destroy();

    protected override void OnAwake()
    {
        Node.KeepForever();
        base.OnAwake();
    }

    protected override void OnStart() => SupportButton.OnClicked += OnSupportButtonClick;

    private static void OnSupportButtonClick() => VexoKit.OpenSupportPage(ProgressComponent.Instance?.ExtraText ?? "");
}

/// <summary>The keys of the loading screen's texts. The screen is older than the services, so it asks the publisher's kit for them.</summary>
public static class LoadingTexts
{
    public const string REMOTE_CONTENT = "ui/loading/content";
    public const string REMOTE_CONFIG = "ui/loading/remoteConfig";
    public const string LOCAL_CONFIG = "ui/loading/localConfig";
    public const string SETUP_CONFIG = "ui/loading/setup";
    public const string DOWNLOAD_CONFIG = "ui/loading/tables";
    public const string STORE = "ui/loading/store";
    public const string SIGN_IN = "ui/loading/signIn";
    public const string PROGRESS = "ui/loading/progress";
    public const string MAIL = "ui/loading/mail";
    public const string SERVER = "ui/loading/server";
    public const string GAME = "ui/loading/game";
    public const string INTERFACES = "ui/loading/interfaces";
    public const string UPDATES = "ui/loading/updates";
    public const string GAME_SCENE = "ui/loading/scene";
    public const string START_LEVEL = "ui/loading/startLevel";
    public const string LEVEL = "ui/loading/level";
    public const string SLOW = "ui/loading/slow";
    public const string FAILED = "ui/loading/failed";
}
