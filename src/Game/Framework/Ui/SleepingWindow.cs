namespace Zorvel.Framework.Ui;

/// <summary>Once it has faded, it sleeps. What lies on it brings itself up to date when it wakes.</summary>
public abstract class SleepingWindow : BaseWindow
{
    /// <summary>What sleeps, if it is not the whole window.</summary>
    protected virtual Node Sleeper => Node;

    public override void Show(Action? callback = null)
    {
        Sleeper.SetActive(true);
        base.Show(callback);
    }

    public override void Hide(Action? callback = null) => base.Hide(() =>
    {
        Sleeper.SetActive(false);
        callback?.Invoke();
    });
}
