using Zorvel.Framework.Ui;

namespace Zorvel.Meta.Checkpoint;

/// <summary>Hides the battle while it jumps to a checkpoint. It sleeps in between.</summary>
public sealed class CheckpointCurtainUI : BaseWindow
{
    /// <summary>All that is seen of it.</summary>
    public required Node Cloth { get; init; }

    public int SortingOrder => Node.Need<Canvas>().Order;

    public override void Show(Action? callback = null)
    {
        Cloth.SetActive(true);
        base.Show(callback);
    }

    public override void Hide(Action? callback = null) => base.Hide(() =>
    {
        Cloth.SetActive(false);
        callback?.Invoke();
    });
}
