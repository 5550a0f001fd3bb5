using Zorvel.Framework.Ui;

namespace Zorvel.Ui.Tutorials;

/// <summary>Draws a thing of the level above the narrator's dark layer, until it is disposed.</summary>
internal sealed class LiftedActor : IDisposable
{
    private readonly SortingGroup? _group;

    /// <param name="actor">One that is gone, or is a sorting group by itself, stays where it is.</param>
    public LiftedActor(Node? actor, UILayerOrder order)
    {
        if (Exists(actor) && actor.Get<SortingGroup>() == null)
            actor.Add(_group = new SortingGroup { Order = (int)order });
    }

    public void Dispose() => _group?.Destroy();
}
