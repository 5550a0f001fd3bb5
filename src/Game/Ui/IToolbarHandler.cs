namespace Zorvel.Ui;

/// <summary>Tells that the player tapped a tab of the bottom toolbar.</summary>
public interface IToolbarHandler
{
    event Action? OnPageChanged;

    void InvokePageChanged();
}
