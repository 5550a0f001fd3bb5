namespace Engine;

/// <summary>
/// Points to an asset of a kind: a <see cref="Template"/>, a <see cref="Drawing"/>, the <see cref="Sprite"/> of a whole one
/// or of one of its parts, or a <see cref="SoundClip"/>.
/// </summary>
/// <param name="RuntimeKey">The address of the asset, such as "Panels/Pause" or "tower/hero", or "tower/hero#head" for a part.</param>
public sealed record AssetReference<T>(string RuntimeKey) where T : class;

public static class AssetReference
{
    /// <summary>Stands between a drawing and one of its parts.</summary>
    public const char PartMark = '#';

    /// <summary>To a template of a catalog: <c>AssetReference.To(Panels.Pause)</c>.</summary>
    public static AssetReference<Template> To(Func<World, Node> template) => new(Catalog.AddressOf(template.Method));
}
