/*
 * Narrows queries by the layer of a collider's node and by trigger state; a default value has no
 * layers and accepts nothing.
 */
namespace Engine;

/// <summary>What a query may find.</summary>
public readonly record struct ContactFilter(LayerMask Layers, bool FindsTriggers = true)
{
    public static ContactFilter Everything => new(LayerMask.All);

    public static ContactFilter Of(params ReadOnlySpan<int> layers) => new(LayerMask.Of(layers));

    public bool Accepts(Collider collider) =>
        Layers.Has(collider.Node.Layer) && (FindsTriggers || !collider.IsTrigger);
}
