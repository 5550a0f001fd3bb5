namespace Zorvel.Ui;

/// <summary>The buttons over a block.</summary>
public interface IBlockCustomizationPanel
{
    void Refresh();

    void ForceDestroy();
}
