using Zorvel.Framework.Ui;

namespace Zorvel.Ui.PreLevel;

/// <summary>Starts the level.</summary>
public sealed class StartButton : BaseButton
{
    public required Label ButtonTitle { get; init; }

    public void Localize(string title) => ButtonTitle.Text = title;
}
