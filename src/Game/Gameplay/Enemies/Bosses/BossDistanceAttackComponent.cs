namespace Zorvel.Gameplay.Enemies;

/// <summary>What a boss sends at the tower, at a moment of his clips.</summary>
public abstract class BossDistanceAttackComponent : Component
{
    protected BaseBoss Boss { get; private set; } = null!;

    public void Init(BaseBoss baseBoss) => Boss = baseBoss;

    public abstract void ShotEvent();
}
