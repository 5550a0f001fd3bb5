namespace Zorvel.Ui.PreLevel;

/// <summary>The screen on which the player builds the tower of a mode.</summary>
public interface IHomeScreen
{
    BlocksDragUI BlocksDragUI { get; }

    GetCoinsRewardButton GetCoinsRewardButton { get; }

    /// <inheritdoc cref="Framework.Ui.BaseUIItem.Show"/>
    void Show(Action? callback = null);

    /// <inheritdoc cref="Framework.Ui.BaseUIItem.Hide"/>
    void Hide(Action? callback = null);
}
