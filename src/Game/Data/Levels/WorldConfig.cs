using Zorvel.Framework;

namespace Zorvel.Data;

/// <summary>One of the places in which levels are played. What it looks like lies in its folder of drawings.</summary>
public sealed record WorldConfig
{
    /// <summary>So many drawings of damage lie over each nest.</summary>
    public const int HurtStates = 3;

    private const int ScrapCount = 3;

    /// <summary>The drawing of what the player's tower wears here, with a part for each piece.</summary>
    public const string Dress = "dress";

    public static readonly IReadOnlyList<string> DressParts = ["board", "head", "charm", "home", "hub"];

    public static WorldConfig None { get; } = new() { Name = "" };

    public required string Name { get; init; }

    public MusicSoundType Theme { get; init; }

    public MusicSoundType Ambience { get; init; }

    /// <summary>Heard from time to time during a battle.</summary>
    public SoundType Creatures { get; init; }

    /// <summary>The name of the effect in which its nests end.</summary>
    public string NestExplosion { get; init; } = "";

    /// <summary>The drawings of what flies from its nests.</summary>
    public IEnumerable<string> Scraps => Enumerable.Range(1, ScrapCount).Select(number => Drawing($"scrap-{number}"));

    public string Drawing(string name) => $"worlds/{Name}/{name}";

    /// <param name="light">One of its skies, such as "sky-2".</param>
    /// <param name="sight">The landmark of one level, such as "fowl-play".</param>
    public AddressableLoadContainerSceneObject Land(string light, string? sight = null) =>
        AddressableLoadContainerSceneObject.At($"Lands/Of/{Name}/{light}{(sight == null ? "" : $"/{sight}")}");

    public string Sight(string name) => Drawing($"sight-{name}");

    /// <summary>With a hub for each wheel.</summary>
    public PlayerTowerSkin TowerSkin()
    {
        string[] pieces = [.. DressParts, "hub", "hub", "hub"];
        return new([.. pieces.Select(piece => new AddressableLoadContainerSprite(new($"{Drawing(Dress)}{AssetReference.PartMark}{piece}")))]);
    }

    public AddressableLoadContainerSceneObject Nest(int number) => AddressableLoadContainerSceneObject.At($"Nests/Of/{Name}/nest-{number}");
}
