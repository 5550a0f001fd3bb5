namespace Engine;

/// <summary>Fades its node and all below it, and decides whether they react to the pointer. Groups add up to the root.</summary>
public sealed class CanvasGroup : Component
{
    public float Alpha { get; set; } = 1;

    /// <summary>
    /// Beside a canvas: fades all of it as one picture, so that what lies behind something else in it never shows through.
    /// Not for a canvas inside another one that fades so.
    /// </summary>
    public bool FadesAsOne { get; init; }

    /// <summary>Whether widgets do anything when they are pressed.</summary>
    public bool Interactable { get; set; } = true;

    /// <summary>Whether the pointer is caught here; otherwise it reaches what lies behind.</summary>
    public bool BlocksRayCasts
    {
        get;
        set
        {
            if (field != value && HasNode && IsActiveAndEnabled)
            {
                if (value)
                    World.PointerEvents.WindowChanges.Open(this);
                else
                    World.PointerEvents.WindowChanges.Close(this);
            }
            field = value;
        }
    } = true;

    public bool IgnoresParentGroups { get; set; }

    /// <summary>How strongly a node shows in its canvas: the product of its groups, and nothing on a canvas that is switched off.</summary>
    public static float AlphaOf(Node node)
    {
        var alpha = 1f;
        var counts = true;
        for (var at = node; at != null && alpha > 0; at = at.Parent)
        {
            foreach (var component in at.ComponentList)
            {
                if (component is Canvas { Enabled: false })
                    return 0;
                if (counts && component is CanvasGroup { Enabled: true } group)
                {
                    if (!group.FadesAsOne || group.Alpha <= 0)
                        alpha *= group.Alpha;
                    counts = !group.IgnoresParentGroups;
                }
            }
        }
        return Math.Clamp(alpha, 0, 1);
    }

    /// <summary>Whether all groups of a node let it react.</summary>
    public static bool LetsReact(Node node) => All(node, static group => group.Interactable);

    internal static bool LetsCatch(Node node) => All(node, static group => group.BlocksRayCasts);

    protected override void OnEnable()
    {
        if (BlocksRayCasts)
            World.PointerEvents.WindowChanges.Open(this);
    }

    protected override void OnDisable() => World.PointerEvents.WindowChanges.Close(this);

    private static bool All(Node node, Func<CanvasGroup, bool> test)
    {
        for (var at = node; at != null; at = at.Parent)
        {
            if (at.Get<CanvasGroup>() is not { Enabled: true } group)
                continue;
            if (!test(group))
                return false;
            if (group.IgnoresParentGroups)
                return true;
        }
        return true;
    }
}
