using Zorvel.Framework.Ui;

namespace Zorvel.Ui.PreLevel;

/// <summary>Starts the level.</summary>
public sealed class StartButton : BaseButton, IFinal
{
    public required Label ButtonTitle { get; init; }

    /// <summary>The other face, with the tank; none where starts never cost fuel.</summary>
    public (UiComponent Tank, Label Title)? FuelFace { get; init; }

    public void Init(bool fuelForStartEnabled)
    {
        ButtonTitle.Node.SetActive(!fuelForStartEnabled);
        FuelFace?.Tank.Node.SetActive(fuelForStartEnabled);
    }

    public void Localize(string title)
    {
        ButtonTitle.Text = title;
        FuelFace?.Title.Text = title;
    }
}
