namespace Zorvel.Gameplay.Enemies;

/// <summary>Carries others of the same road up over the enemy, so that a crowd piles up.</summary>
public sealed class ClimbComponent : Component
{
    private const float BeltSize = 1.1f;

    private bool _isClimbNeed;

    public float DefaultEffectorSpeed { get; init; } = -10;

    /// <summary>How hard the surface grips.</summary>
    public float Grip { get; init; } = 0.4f;

    /// <summary>
    /// Lays a running belt round the enemy. What bumps into it meets the belt alone; hits still find the collider inside.
    /// </summary>
    public void Init(CapsuleCollider coll2D)
    {
        if (!_isClimbNeed)
            return;
        var belt = new CapsuleCollider
        {
            Size = coll2D.Size * BeltSize, Lies = coll2D.Lies, Offset = coll2D.Offset, Friction = Grip,
        };
        coll2D.IsTrigger = true;
        coll2D.Node.Add(belt);
        coll2D.Node.Add(new MovingSurface { Collider = belt, Speed = DefaultEffectorSpeed, Layers = LayerMask.Of(Node.Layer) });
    }

    public void EffectorState(bool state) => _isClimbNeed = state;
}
