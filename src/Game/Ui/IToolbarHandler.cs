namespace Zorvel.Ui;

/// <summary>The toolbar at the foot of the home screen.</summary>
public interface IToolbarHandler
{
    event Action? OnPageChanged;
}
