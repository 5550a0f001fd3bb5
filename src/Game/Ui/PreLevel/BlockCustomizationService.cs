using System.Numerics;
using Zorvel.Framework.Pools;
using Zorvel.Framework.Ui;
using Zorvel.Gameplay.Towers;

namespace Zorvel.Ui.PreLevel;

/// <inheritdoc/>
public sealed class BlockCustomizationService(UIHolder uiHolder, Container container) : IBlockCustomizationService, IDisposable
{
    private const int PanelsReady = 6;

    private SceneObjectPool<BlockCustomizationPanel>? _pool;

    /// <summary>Loads the panels; to be awaited before the first is opened.</summary>
    public async Task Warmup()
    {
        await uiHolder.BlockCustomizationPanel.Load();
        _pool = new SceneObjectPool<BlockCustomizationPanel>(uiHolder.BlockCustomizationPanel.Get(), PanelsReady, container, root: null);
        _pool.WarmUp();
    }

    public void OpenCustomizationPanelFor(Block block, bool weaponChosen, bool playAnimation)
    {
        var pool = _pool ?? throw new InvalidOperationException("The panels of the blocks are not loaded yet.");
        var panel = pool.Get(block.Node);
        panel.Node.LocalPosition = Vector2.Zero;
        panel.Init(block, weaponChosen, playAnimation);
    }

    public void RefreshPanelOf(Block block) => BlockCustomizationPanel.Of(block)?.Refresh();

    /// <summary>Takes all buttons off a tower that goes into battle.</summary>
    public static void ClosePanelsOf(Tower tower) => tower.Blocks.List.ForEach(static block => BlockCustomizationPanel.Of(block)?.ForceDestroy());

    public void Dispose() => uiHolder.BlockCustomizationPanel.CleanUp();
}
