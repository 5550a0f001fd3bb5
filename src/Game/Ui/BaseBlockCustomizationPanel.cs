using Zorvel.Gameplay.Pools;
using Zorvel.Gameplay.Towers;

namespace Zorvel.Ui;

/// <summary>What the buttons over a block share: they are used again for other blocks.</summary>
public abstract class BaseBlockCustomizationPanel : Component, IBlockCustomizationPanel, IPoolable<BaseBlockCustomizationPanel>
{
    private SceneObjectPool<BaseBlockCustomizationPanel>? _pool;

    /// <param name="index">The number of the panel among all that were opened.</param>
    /// <param name="weaponChosen">Whether the block carries a weapon to improve, or has yet to get one.</param>
    public abstract void Init(int index, Block block, bool weaponChosen, bool playAnimation);

    public abstract void Refresh();

    public abstract void Show();

    public abstract void Hide();

    public virtual void ForceDestroy() => _pool?.Release(this);

    public void SetPool(SceneObjectPool<BaseBlockCustomizationPanel> pool) => _pool = pool;
}
