using Zorvel.Framework.Ui;

namespace Zorvel.Ui.Battle;

/// <inheritdoc cref="IZorvelGamePanel"/>
public sealed class ZorvelGamePanel : BaseWindow, IZorvelGamePanel
{
    /// <summary>The bar with counters and progress.</summary>
    public required BaseWindow TopGroup { get; init; }

    public required PlayerAttackInputArea PlayerAttackInputArea { get; init; }

    IPlayerAttackInputArea IZorvelGamePanel.PlayerAttackInputArea => PlayerAttackInputArea;

    public void TopUIVisible(bool isVisible)
    {
        if (isVisible)
            TopGroup.Show();
        else
            TopGroup.Hide();
    }
}
