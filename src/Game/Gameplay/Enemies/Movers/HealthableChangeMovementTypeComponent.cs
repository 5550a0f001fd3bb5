using Zorvel.Data;
using Zorvel.Gameplay.Combat;

namespace Zorvel.Gameplay.Enemies;

/// <summary>Wings, a balloon or the like: shot off, the enemy comes down and goes on by foot.</summary>
public sealed class HealthableChangeMovementTypeComponent : Healthable
{
    private const int LegsLayer = 1;

    private static readonly int ChangeMovementType = Animator.Id("changeMovementType");

    /// <summary>Whether it climbs from now on, the drag of its body, and its new road.</summary>
    public event Action<bool, int, RoadType>? OnChangeMovementType;

    /// <summary>The enemy's.</summary>
    public required Animator Animator { get; init; }

    public SoundType AdditionalSound { get; init; }

    public bool ClimbPossibility { get; init; }

    public int LinearDrag { get; init; }

    public RoadType NewRoadType { get; init; }

    protected override void OnCreate()
    {
        InitHealth(1);
        Animator.SetLayerWeight(LegsLayer, 0);
    }

    protected override void DiedAction(DamageData lastDamageData)
    {
        base.DiedAction(lastDamageData);
        AudioService.PlaySound(AdditionalSound, at: Node);
        Animator.SetTrigger(ChangeMovementType);
        Animator.SetLayerWeight(LegsLayer, 1);
        OnChangeMovementType?.Invoke(ClimbPossibility, LinearDrag, NewRoadType);
        Node.Destroy();
    }
}
