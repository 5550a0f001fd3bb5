namespace Zorvel.Gameplay.Enemies;

/// <summary>Skins that dress a whole look at once.</summary>
public sealed record EnemyFullSkinConfig(params IReadOnlyList<CharacterSkin> EnemySkins);
