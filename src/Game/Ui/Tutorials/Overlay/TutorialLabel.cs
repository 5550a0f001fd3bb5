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
