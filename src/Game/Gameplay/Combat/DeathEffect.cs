/*
 * Shows an effect when the Healthable on the same node dies. OnCreate hooks OnFallen, which
 * Healthable raises after OnDied and clears when destroyed, so nothing is unhooked here. Show
 * fetches the effect, lets the subclass's Place set its position and drawing order, then plays it;
 * without an effect nothing happens.
 */
using System.Numerics;
using Zorvel.Gameplay.Level;
using Zorvel.Services.Effects;

namespace Zorvel.Gameplay.Combat;

/// <summary>Plays an effect where a thing dies.</summary>
public abstract class DeathEffect : Component
{
    [Inject] private readonly IEffectsService _effectsService = null!;

    public EffectName EffectName { get; set; }

    protected override void OnCreate() => Node.Need<Healthable>().OnFallen += Show;

    /// <summary>Puts the effect in its place and order.</summary>
    protected abstract void Place(Node effect, SortingGroup? group);

    private void Show()
    {
        if (_effectsService.GetEffect(EffectName) is not { } effect)
            return;
        Place(effect.Node, effect.Get<SortingGroup>());
        effect.Play();
    }
}

/// <summary>The end of an enemy.</summary>
public sealed class EntityDeathEffect : DeathEffect
{
    protected override void Place(Node effect, SortingGroup? group)
    {
        if (group != null)
            group.Order = OrderInLayerConstants.EnemyDiedEffect;
        effect.Position = Node.Position;
    }
}

/// <summary>The end of an enemy tower.</summary>
public sealed class TowerDeathEffect : DeathEffect
{
    private static readonly Vector2 Offset = new(2, 0);

    protected override void Place(Node effect, SortingGroup? group)
    {
        // A tower without a SortingGroup leaves the effect's order as it came.
        if (group != null && Get<SortingGroup>() is { } own)
            group.Order = own.Order;
        // A tower at x 10 gets its effect at x 12.
        effect.Position = Node.Position + Offset;
    }
}
