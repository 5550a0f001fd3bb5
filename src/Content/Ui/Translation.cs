using Zorvel.Framework.Vexo;

namespace Zorvel.Content.Ui;

/// <summary>Puts a text that never changes into the player's language, on the first label on or below its node.</summary>
public sealed class Translation(string key) : Component
{
    protected override void OnEnable() => Node.GetInChildren<Label>()!.Text = VexoKit.getLocalizedString(key);
}

public static class TranslationExtensions
{
    /// <inheritdoc cref="Translation"/>
    public static RectNode Saying(this RectNode node, string key)
    {
        node.Add(new Translation(key));
        return node;
    }
}
