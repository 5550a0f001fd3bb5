namespace Engine;

/// <summary>Brightens the pictures of the one button that a click would reach, so that a mouse finds what can be pressed.</summary>
internal sealed class HoverLight
{
    private static readonly Material Light = new() { Fill = 0.17f, SparesDark = true };

    private readonly List<Image> _lit = [];
    private Node? _button;

    /// <param name="button">None if a click would reach nothing that reacts.</param>
    public void Show(Node? button)
    {
        if (button == _button)
            return;
        _button = button;
        // Those that have got another look since keep it.
        foreach (var image in _lit.Where(static image => image.Material == Light))
            image.Material = null;
        _lit.Clear();
        if (button == null || !LooksLikeButton(button))
            return;
        _lit.AddRange(button.GetAllInChildren<Image>(includeInactive: true).Where(static image => image.Material == null));
        _lit.ForEach(static image => image.Material = Light);
    }

    /// <summary>What takes clicks all over the window only waits for the player to go on.</summary>
    private static bool LooksLikeButton(Node node) => node.Get<SpansWindow>() == null && node.Get<Button>() is not { IsHeard: false };
}
