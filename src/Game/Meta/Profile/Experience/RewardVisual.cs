namespace Zorvel.Meta.Profile;

/// <summary>What a tile shows of a reward.</summary>
/// <param name="Count">None for an avatar.</param>
public readonly record struct RewardVisual(Sprite Sprite, long? Count);
