namespace Engine;

/// <summary>What objects asked for while they were built, and so need to be seen and heard.</summary>
internal sealed class AssetNeeds
{
    public HashSet<string> Drawings { get; } = [];
    public HashSet<string> Sounds { get; } = [];

    /// <summary>Templates that these objects will copy.</summary>
    public HashSet<Template> Templates { get; } = [];
}
