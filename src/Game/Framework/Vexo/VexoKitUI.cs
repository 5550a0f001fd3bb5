namespace Zorvel.Framework.Vexo;

/// <summary>What the publisher's kit itself shows.</summary>
public sealed class VexoKitUI
{
    private bool _wasShown;

    /// <summary>That of the game that runs here.</summary>
    public static VexoKitUI getInstance() => World.Current.Shared(static _ => new VexoKitUI());

    public void ShowDebugMenu()
    {
        if (!_wasShown)
            VexoKit.trackEvent("show_debug_menu", 0, 0, "", "");
        _wasShown = true;
        VKManager.Instance.ShowDebugMenu();
    }
}
