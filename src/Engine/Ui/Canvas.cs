namespace Engine;

/// <summary>
/// Draws the interface below its node as one unit among sprites, groups and particles. A canvas inside another one
/// takes its place in the tree, or leaves it for an order of its own. Switched off, it shows nothing.
/// </summary>
public sealed class Canvas : UiComponent, ISortingGroup
{
    /// <summary>Counts for an outermost canvas, and for an inner one that stands alone.</summary>
    public int Order { get; set; }

    /// <summary>An inner canvas sorts by its own order among all things, above or below the canvas around it.</summary>
    public bool StandsAlone { get; set; }

    private bool IsInner => Node.Parent?.GetInParents<Canvas>() != null;

    bool ISortingGroup.HidesWhenOff => true;

    float ISortingGroup.Alpha => Get<CanvasGroup>() is { Enabled: true, FadesAsOne: true } group ? Math.Clamp(group.Alpha, 0, 1) : 1;

    int ISortingGroup.Order => StandsAlone || !IsInner ? Order : 0;

    /// <summary>Covers the picture of a camera and moves with it.</summary>
    public void HangOn(CameraView camera)
    {
        Node.SetParent(camera.Node);
        Rect.Covering(World.Screen);
    }
}
