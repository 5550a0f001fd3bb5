namespace Zorvel.Gameplay.Enemies;

/// <summary>An upright attack area.</summary>
public sealed class AttackAreaComponent : BaseAttackAreaComponent
{
    public override Bounds GetArea => At(Area.Center);
}
