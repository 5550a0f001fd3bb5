namespace Engine;

/// <summary>Points to an asset. Each reference is one of its own, also when two point to the same asset.</summary>
public abstract class AssetReference(string address)
{
    /// <summary>The address of the asset, such as "Panels/Pause" or "tower/hero".</summary>
    public string RuntimeKey => address;

    public bool RuntimeKeyIsValid => address != "";

    /// <summary>To a template of a catalog: <c>AssetReference.To(Panels.Pause)</c>.</summary>
    public static AssetReference<Template> To(Func<World, Node> template) => new(Catalog.AddressOf(template.Method));

    public override string ToString() => address;
}

/// <summary>
/// Points to an asset of a kind: a <see cref="Template"/>, a <see cref="Drawing"/>, its whole <see cref="Sprite"/>
/// or a <see cref="SoundClip"/>.
/// </summary>
public sealed class AssetReference<T>(string address) : AssetReference(address) where T : class;
