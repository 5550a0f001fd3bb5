namespace Zorvel.Framework.Ui;

/// <summary>Lets buttons be heard.</summary>
public interface IClickSound
{
    void PlayClick(UISoundType sound);
}
