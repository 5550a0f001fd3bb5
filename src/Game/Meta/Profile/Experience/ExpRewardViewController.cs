using System.Numerics;
using Zorvel.Framework.Panels;

namespace Zorvel.Meta.Profile;

public sealed class ExpRewardViewController(Template view, Container container, IUIFactory uiFactory) : IExpRewardViewController, IDisposable
{
    private const int SortingOrder = 15100;

    private readonly Stack<ExpRewardElementView> _pool = [];
    private Node? _expViewParent;

    public async Task Show(Vector2 pos, int expCount, bool isLocal)
    {
        var element = _pool.TryPop(out var spare) ? spare : container.Spawn<ExpRewardElementView>(view, _expViewParent ??= CreateParent());
        element.Node.SetActive(true);
        if (isLocal)
            element.Node.LocalPosition = pos;
        else
            element.Node.Position = pos;
        await element.Play($"+{expCount}");
        if (!Exists(element))
            return;
        element.Node.SetActive(false);
        _pool.Push(element);
    }

    public void Dispose() => _expViewParent?.Destroy();

    private RectNode CreateParent()
    {
        var parent = new RectNode("[ExpRewardParent]") { new Canvas { StandsAlone = true, Order = SortingOrder } }.Filling();
        uiFactory.UIRoot.Add(parent);
        return parent;
    }
}
