using Zorvel.Framework.Ui;

namespace Zorvel.Ui.Battle;

/// <inheritdoc cref="IZorvelGamePanel"/>
public sealed class ZorvelGamePanel : BaseWindow, IZorvelGamePanel
{
    /// <summary>The bar with counters and progress.</summary>
    public required BaseWindow TopGroup { get; init; }

    public required PlayerAttackInputArea PlayerAttackInputArea { get; init; }

    public required LevelProgressBase LevelProgressBaseUI { get; init; }

    public required NewStageUI NewStageTitle { get; init; }

    IPlayerAttackInputArea IZorvelGamePanel.PlayerAttackInputArea => PlayerAttackInputArea;

    public void InitializeProgress() => LevelProgressBaseUI.Initialize();

    public void TopUIVisible(bool isVisible)
    {
        if (isVisible)
            TopGroup.Show();
        else
            TopGroup.Hide();
    }
}
