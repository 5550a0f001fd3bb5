namespace Zorvel.Gameplay.Enemies;

/// <summary>Copies what a dressed look shows onto something else.</summary>
public abstract class SpriteSetter : Component
{
    public required IReadOnlyList<SpriteView> SpriteRenderers { get; init; }

    public abstract void SetSprites();
}
