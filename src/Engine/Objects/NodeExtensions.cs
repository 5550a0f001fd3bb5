/*
 * Sets up a node inside one expression by passing it through calls that each change it and return
 * it. The type parameter keeps the caller's own node type, so a subclass stays usable along the
 * chain.
 */
using System.Numerics;

namespace Engine;

/// <summary>For trees written as one expression: <c>new Node("Wheel") { new Sprite… }.At(0.4f, 0)</c>.</summary>
public static class NodeExtensions
{
    public static T At<T>(this T node, float x, float y) where T : Node => node.At(new Vector2(x, y));

    public static T At<T>(this T node, Vector2 place) where T : Node
    {
        node.LocalPosition = place;
        return node;
    }

    public static T Turned<T>(this T node, float degrees) where T : Node
    {
        node.LocalRotation = degrees;
        return node;
    }

    /// <summary>
    /// Scales both axes alike: 2 becomes (2, 2).
    /// </summary>
    public static T Scaled<T>(this T node, float scale) where T : Node => node.Scaled(scale, scale);

    public static T Scaled<T>(this T node, float x, float y) where T : Node
    {
        node.LocalScale = new Vector2(x, y);
        return node;
    }

    public static T Tagged<T>(this T node, string tag) where T : Node
    {
        node.Tag = tag;
        return node;
    }

    public static T OnLayer<T>(this T node, int layer) where T : Node
    {
        node.Layer = layer;
        return node;
    }

    /// <summary>
    /// Switches only the node's own flag. When the tree is put into a game, waking stops here, so
    /// components on it and below are not created until SetActive(true).
    /// </summary>
    public static T Asleep<T>(this T node) where T : Node
    {
        node.SetActive(false);
        return node;
    }

    /// <summary>Adds a component and hands it out: <c>kit.Button("OK", 250, 120).With(out DefaultButton ok)</c>.</summary>
    public static T With<T, TComponent>(this T node, out TComponent component) where T : Node where TComponent : Component, new()
    {
        // The component is attached on return, but on a node outside a running game its creation
        // waits for the waking.
        component = new TComponent();
        node.Add(component);
        return node;
    }
}
