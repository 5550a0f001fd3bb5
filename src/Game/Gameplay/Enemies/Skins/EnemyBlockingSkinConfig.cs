namespace Zorvel.Gameplay.Enemies;

/// <summary>Skins for the lower part, the body and the head, in any combination.</summary>
public sealed record EnemyBlockingSkinConfig
{
    public IReadOnlyList<CharacterSkin> EnemyBottomSkins { get; init; } = [];
    public IReadOnlyList<CharacterSkin> EnemyBodySkins { get; init; } = [];
    public IReadOnlyList<CharacterSkin> EnemyHeadSkins { get; init; } = [];
}
