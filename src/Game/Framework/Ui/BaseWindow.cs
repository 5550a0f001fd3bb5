namespace Zorvel.Framework.Ui;

/// <summary>An item with buttons that close it. Closing only hides it.</summary>
public abstract class BaseWindow : BaseUIItem
{
    public List<BaseButton> CloseButtons { get; init; } = [];

    protected override void OnAwake() => AssignCloseButtons();

    protected virtual void AssignCloseButtons()
    {
        foreach (var button in CloseButtons)
            button.OnClicked += () => Hide();
    }
}
