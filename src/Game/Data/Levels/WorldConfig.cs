using Zorvel.Framework;

namespace Zorvel.Data;

/// <summary>One of the places in which levels are played. What it looks like lies in its folder of drawings.</summary>
public sealed record WorldConfig
{
    /// <summary>So many drawings of damage lie over each nest.</summary>
    public const int HurtStates = 3;

    private const int ScrapCount = 3;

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
    public AddressableLoadContainerSceneObject Land(string light) => AddressableLoadContainerSceneObject.At($"Lands/Of/{Name}/{light}");

    public AddressableLoadContainerSceneObject Nest(int number) => AddressableLoadContainerSceneObject.At($"Nests/Of/{Name}/nest-{number}");
}
