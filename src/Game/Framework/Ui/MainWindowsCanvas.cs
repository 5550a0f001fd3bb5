namespace Zorvel.Framework.Ui;

/// <summary>Leads from a main window to the window of the hero's equipment and back.</summary>
public sealed class MainWindowsCanvas : BaseWindow
{
    public required BaseButton PlayerStuffButton { get; init; }
    public required BaseWindow PlayerStuffWindow { get; init; }
    public required BaseButton MainWindowButton { get; init; }

    protected override void OnStart()
    {
        PlayerStuffButton.OnClicked += OnPlayerStuffClicked;
        MainWindowButton.OnClicked += HideAll;
    }

    private void OnPlayerStuffClicked()
    {
        PlayerStuffWindow.Hide();
        PlayerStuffWindow.Show();
    }

    private void HideAll() => PlayerStuffWindow.Hide();
}
