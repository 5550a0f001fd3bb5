namespace Engine;

/// <summary>
/// Points to an asset of a kind: a <see cref="Template"/>, a <see cref="Drawing"/>, its whole <see cref="Sprite"/>
/// or a <see cref="SoundClip"/>.
/// </summary>
/// <param name="RuntimeKey">The address of the asset, such as "Panels/Pause" or "tower/hero".</param>
public sealed record AssetReference<T>(string RuntimeKey) where T : class;

public static class AssetReference
{
    /// <summary>To a template of a catalog: <c>AssetReference.To(Panels.Pause)</c>.</summary>
    public static AssetReference<Template> To(Func<World, Node> template) => new(Catalog.AddressOf(template.Method));
}
