using Zorvel.Framework.Ui;

namespace Zorvel.Ui.Tutorials;

/// <summary>Draws a thing of the level above the narrator's dark layer, until it is disposed.</summary>
internal sealed class LiftedActor : IDisposable
{
    private readonly Action? _lower;

    /// <param name="actor">Nothing happens to one that is gone.</param>
    public LiftedActor(Node? actor, UILayerOrder order)
    {
        if (!Exists(actor))
            return;
        var own = actor.Get<SortingGroup>();
        var group = own ?? actor.Add<SortingGroup>();
        var before = (group.Order, group.StandsAlone);
        (group.Order, group.StandsAlone) = ((int)order, true);
        _lower = own == null ? () => group.Destroy() : () => (group.Order, group.StandsAlone) = before;
    }

    public void Dispose() => _lower?.Invoke();
}
