/*
 * Holds three shadow sprites, with one default drawing between them, and lists them for the
 * level's loading.
 */
using Zorvel.Framework.Loading;

namespace Zorvel.Data;

/// <summary>The shadows that things throw on the road of a level.</summary>
public sealed class LevelVisualElementsConfig
{
    private const string Shadow = "effects/shadow";

    public AddressableLoadContainerSprite EnemyShadowSpriteContainer { get; init; } = new(new(Shadow));
    public AddressableLoadContainerSprite TowerShadowSpriteContainer { get; init; } = new(new(Shadow));
    public AddressableLoadContainerSprite EnemyTowerShadowSpriteContainer { get; init; } = new(new(Shadow));

    /// <summary>
    /// LevelConfig.AllAssets gathers shadows only through this list, so a new one must be added
    /// here too.
    /// </summary>
    public IEnumerable<AddressableLoadContainer> All =>
        [EnemyShadowSpriteContainer, TowerShadowSpriteContainer, EnemyTowerShadowSpriteContainer];
}
