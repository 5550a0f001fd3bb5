using Zorvel.Framework.Pauses;

namespace Zorvel.Framework.Ui;

/// <summary>An item with buttons that close it. Closing only hides it.</summary>
public abstract class BaseWindow : BaseUIItem, IWindow
{
    public List<BaseButton> CloseButtons { get; init; } = [];

    /// <summary>For whoever wants the game to stand still behind the window. It ends when the window begins to hide.</summary>
    public GamePause GamePause => field ??= new GamePause(this);

    protected override void OnHiding() => GamePause.Release();

    protected override void OnAwake() => AssignCloseButtons();

    protected virtual void AssignCloseButtons()
    {
        foreach (var button in CloseButtons)
            button.OnClicked += () => Hide();
    }
}

/// <summary>A window without a behaviour of its own.</summary>
public sealed class DefaultWindow : BaseWindow;
