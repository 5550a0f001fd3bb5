namespace Zorvel.Gameplay.Enemies;

/// <summary>What is seen where a shot lands: a pooled effect, in the shooter's own pictures if he has any.</summary>
public sealed record HitEffect(Template Template, Sprite? MainSprite = null, Sprite? AdditiveSprite = null);
