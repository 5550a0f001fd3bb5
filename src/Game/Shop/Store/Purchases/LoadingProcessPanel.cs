using Zorvel.Framework.Ui;

namespace Zorvel.Shop.Store;

/// <summary>Keeps all taps from the game while the store works.</summary>
public sealed class LoadingProcessPanel : BaseWindow
{
    public void Active() => Node.SiblingIndex = int.MaxValue;
}
