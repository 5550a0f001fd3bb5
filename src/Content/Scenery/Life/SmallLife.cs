namespace Zorvel.Content.Scenery;

/// <summary>Lets things move as their drawings say: "swing", "spin", "bob", "twinkle" and "blink".</summary>
internal static class SmallLife
{
    /// <summary>Every part of a figure that was built from the drawing.</summary>
    public static void Wake(Node figure, Drawing drawing)
    {
        // Neighbours are out of step, but two copies of a strip never: one takes the place of the other unseen.
        foreach (var part in drawing.Parts.Where(static part => part.Name != ""))
            Wake(figure.Find(part.Name)!, part, part.Pivot.X * 0.0137f % 1);
    }

    /// <param name="phase">Where in its movement it begins, from 0 to 1.</param>
    public static void Wake(Node node, DrawingNotes notes, float phase)
    {
        if (notes.Has("swing"))
            node.Add(new Swinging(notes.Numbers("swing")[0], notes.Numbers("swing")[1], phase));
        if (notes.Has("spin"))
            node.Add(new Spinning(notes.Number("spin")));
        if (notes.Has("bob"))
            node.Add(new Bobbing(notes.Numbers("bob")[0] * Screen.Unit, notes.Numbers("bob")[1], phase));
        if (notes.Has("twinkle"))
            node.Add(new Twinkling(notes.Number("twinkle"), phase));
        if (notes.Has("blink"))
            node.Add(new Blinking());
    }

    public static bool Moves(DrawingPart part) => part.Has("swing") || part.Has("spin") || part.Has("bob");
}
