namespace Zorvel.Playtest;

/// <summary>Finds the texts in sight that leave their frame, or have shrunk until nobody can read them on a small screen.</summary>
internal sealed class Proofreader(World world)
{
    /// <summary>The width on which all must be readable, in pixels.</summary>
    private const float SmallScreen = 360;

    /// <summary>In pixels of that screen; capitals are 0.727 of it high.</summary>
    private const float SmallestLetters = 9;

    /// <summary>What is smaller is still growing.</summary>
    private const float Unborn = 3;

    /// <summary>The part of a line above and below its letters.</summary>
    private const float Leading = 0.2f;

    public IEnumerable<string> Flaws() =>
        world.Cameras.Main is { } camera ? world.Scenes.AllComponents(includeInactive: false).OfType<Label>().SelectMany(label => FlawsOf(label, camera.View)) : [];

    private static IEnumerable<string> FlawsOf(Label label, Bounds view)
    {
        var (inside, text) = (label.TextBounds, label.TextBounds.Transform(label.Node.ToWorld));
        if (label.PlainText.Trim() == "" || text.IsEmpty || label.Alpha * CanvasGroup.AlphaOf(label.Node) < 0.5f)
            yield break;
        if (!view.Contains(text.Center) || label.Node.GetInParents<RectClip>() is { } window && !window.Area.Contains(text.Center))
            yield break;
        var pixel = view.Width / SmallScreen;
        var letters = label.FittedSize * MathF.Sqrt(MathF.Abs(label.Node.ToWorld.GetDeterminant())) / pixel;
        if (letters < Unborn)
            yield break;
        if (letters < SmallestLetters)
            yield return $"{Name(label)} is {letters:0.0} pixels small";
        if (label.SmallestSize > 0 && Excess(inside, label.Rect.LocalBounds, label.FittedSize) is > 0 and var cut)
            yield return $"{Name(label)} needs {cut:0} more than it has";
        if (Excess(text, FrameOf(label.Rect)?.WorldBounds ?? view, letters * pixel) is > 0 and var beyond)
            yield return $"{Name(label)} leaves its frame by {beyond / pixel:0.0} pixels";
    }

    private static float Excess(Bounds text, Bounds frame, float letters) => MathF.Max(
        MathF.Max(frame.Left - text.Left, text.Right - frame.Right) - 0.01f * text.Width,
        MathF.Max(frame.Bottom - text.Bottom, text.Top - frame.Top) - Leading * letters);

    /// <summary>The nearest thing around it that is drawn as a frame.</summary>
    private static RectNode? FrameOf(RectNode text)
    {
        var middle = text.WorldBounds.Center;
        return Around(text).OfType<RectNode>().FirstOrDefault(node => node.Get<Image>() is { Sprite.Slice: var slice } && slice != default && node.ContainsWorld(middle));
    }

    private static string Name(Label label) =>
        $"\"{label.PlainText}\" in {string.Join('/', Around(label.Node).Select(node => node.Name).Where(name => name is not ("Rect" or "Title" or "Face")).Take(3).Reverse())}";

    private static IEnumerable<Node> Around(Node node)
    {
        for (var around = node.Parent; around != null; around = around.Parent)
            yield return around;
    }
}
