using Zorvel.Gameplay.Level;
using Zorvel.Services.Effects;

namespace Zorvel.Gameplay.Combat;

/// <summary>Holds the effects that last on an enemy, one of each kind.</summary>
public sealed class LongDamageEffectComponent : Component
{
    private readonly Dictionary<EffectName, EffectPlayer> _damageEffects = [];

    [Inject] private readonly IEffectsService _effectsService = null!;

    /// <summary>What the effects hang on; the enemy itself if nothing else is given.</summary>
    public Node? Parent { get; set; }

    public void Handle(EffectName effectName, int sortingOrder)
    {
        if (Find(effectName)?.Node.GetInChildren<DamageEffectTemplate>() is not { } effect)
            return;
        effect.SetSortingOrder(sortingOrder + OrderInLayerConstants.LongDamageEffects);
        effect.Play();
    }

    public void Release(EffectName effectName)
    {
        if (_damageEffects.Remove(effectName, out var effect) && Exists(effect))
            effect.OnRelease();
    }

    /// <summary>Gives all effects back.</summary>
    public void Cleanup()
    {
        foreach (var effect in _damageEffects.Values)
        {
            if (Exists(effect))
                effect.OnRelease();
        }
        _damageEffects.Clear();
    }

    protected override void OnDestroy() => Cleanup();

    private EffectPlayer? Find(EffectName effectName)
    {
        if (_damageEffects.TryGetValue(effectName, out var known))
            return known;
        if (_effectsService.GetEffect(effectName) is not { } effect)
            return null;
        effect.Node.SetParent(Parent ?? Node);
        effect.Node.Position = Node.Need<DamageColliderComponent>().Center;
        _damageEffects.Add(effectName, effect);
        return effect;
    }
}

/// <summary>The part of an effect that lasts on a hurt enemy, such as fire.</summary>
public sealed class DamageEffectTemplate : Component
{
    public required SortingGroup SortingGroup { get; init; }

    public required ParticleSystem ParticleSystem { get; init; }

    public void Play() => ParticleSystem.Play();

    public void SetSortingOrder(int order) => SortingGroup.Order = order;
}
