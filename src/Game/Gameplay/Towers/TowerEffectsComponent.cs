using System.Numerics;
using Zorvel.Gameplay.Level;
using Zorvel.Services.Effects;

namespace Zorvel.Gameplay.Towers;

/// <summary>What flies about when a block breaks.</summary>
public sealed class TowerEffectsComponent : Component
{
    private static readonly Vector2 BlockMiddle = new(0, 0.6858f);

    [Inject] private readonly IEffectsService _effectsService = null!;

    public void PlayBlockDestroyEffect(Vector2 blockPos)
    {
        if (_effectsService.GetEffect(EffectName.DestroyBlock) is not { } effect)
            return;
        effect.Node.SetParent(Node);
        effect.Node.Position = blockPos + BlockMiddle;
        if (effect.Get<SortingGroup>() is { } group)
            group.Order = OrderInLayerConstants.EnemyDiedEffect;
        effect.Play();
    }
}

/// <summary>A bursting block throws back the enemies around it, for a moment each time that its effect comes out of the pool.</summary>
public sealed class BlockDestroyedEffectArea : Component, IFixedUpdate
{
    private const float DestroyTime = 0.5f;

    private double _endsAt;

    public required AreaForce Force { get; init; }

    public void FixedUpdate() => Force.Enabled = World.Clock.Time < _endsAt;

    protected override void OnEnable() => _endsAt = World.Clock.Time + DestroyTime;
}
