using Zorvel.Framework.Logging;
using Zorvel.Framework.Ui;

namespace Zorvel.Ui.Tutorials;

/// <summary>Lifts its node above the dark layer of a lesson. Drags and the wheel end here, so that no list carries it off meanwhile.</summary>
public sealed class TutorialLabel : Component, IPointerDrag, IPointerWheel
{
    private readonly Canvas _addedCanvas = new() { StandsAlone = true, Order = (int)UILayerOrder.TutorialTarget };
    private readonly RayCaster _addedRayCaster = new();

    /// <returns>None for a target that has a canvas of its own.</returns>
    public static TutorialLabel? Lift(Node target, UILayerOrder order = UILayerOrder.TutorialTarget)
    {
        if (target.Get<Canvas>() != null)
        {
            Log.Tutorial.Error("TutorableObject already has Canvas or GraphicRaycaster");
            return null;
        }
        var label = target.Add<TutorialLabel>();
        label._addedCanvas.Order = (int)order;
        target.Add(label._addedCanvas);
        target.Add(label._addedRayCaster);
        return label;
    }

    /// <summary>The node is as it was at the end of this frame.</summary>
    public void DestroyTutorialCanvas()
    {
        _addedCanvas.StandsAlone = false;
        _addedRayCaster.Destroy();
        _addedCanvas.Destroy();
        Destroy();
    }

    void IPointerDrag.OnDrag(PointerEvent pointer)
    {
    }

    void IPointerWheel.OnWheel(PointerEvent pointer)
    {
    }
}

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
