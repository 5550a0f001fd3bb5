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
