using Zorvel.Framework.Ui;

namespace Zorvel.Ui.PreLevel;

/// <summary>Once it has faded, it sleeps. What lies on it brings itself up to date when it wakes.</summary>
public abstract class SleepingWindow : BaseWindow
{
    public override void Show(Action? callback = null)
    {
        Node.SetActive(true);
        base.Show(callback);
    }

    public override void Hide(Action? callback = null) => base.Hide(() =>
    {
        Node.SetActive(false);
        callback?.Invoke();
    });
}
