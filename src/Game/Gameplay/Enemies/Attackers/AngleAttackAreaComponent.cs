namespace Zorvel.Gameplay.Enemies;

/// <summary>An attack area that turns with a limb or a weapon.</summary>
public sealed class AngleAttackAreaComponent : BaseAttackAreaComponent
{
    public required Node AngleRefTransform { get; init; }

    public override Bounds GetArea => At(Area.Center);

    public override float GetAngle => AngleRefTransform.Rotation;
}
