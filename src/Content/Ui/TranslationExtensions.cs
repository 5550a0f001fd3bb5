/*
 * Adds a Translation to a node and returns that node for chaining.
 */
namespace Zorvel.Content.Ui;

public static class TranslationExtensions
{
    /// <inheritdoc cref="Translation"/>
    public static RectNode Saying(this RectNode node, string key)
    {
        node.Add(new Translation(key));
        return node;
    }
}
