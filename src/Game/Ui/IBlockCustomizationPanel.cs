namespace Zorvel.Ui;

/// <summary>The buttons over a block.</summary>
public interface IBlockCustomizationPanel
{
    void Refresh();

    void Show();

    /// <summary>While the block is carried.</summary>
    void Hide();

    void ForceDestroy();
}
