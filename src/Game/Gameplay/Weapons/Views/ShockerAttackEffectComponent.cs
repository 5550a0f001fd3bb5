/*
 * Draws a brief bolt, sparks and a shine for a hit, as long as a bolt is free. Each entry of
 * _timesLeft belongs to the bolt of the same index: Attack fills a free one, and Update counts it
 * down and hides the bolt when it runs out. OnCreate must size the array first, or no bolt is
 * found.
 */
using System.Numerics;
using Zorvel.Gameplay.Combat;

namespace Zorvel.Gameplay.Weapons;

/// <summary>Arcs jump from the shocker to those whom it hits, as many at once as it has bolts.</summary>
public sealed class ShockerAttackEffectComponent : WeaponAttackEffectComponent, IUpdate
{
    private const float BoltSeconds = 0.09f;
    private const int SparksOfHit = 3;

    /// <summary>As a part of the drawn one.</summary>
    private const float ShortestBolt = 0.6f;

    private float[] _timesLeft = [];

    /// <summary>Where the current leaves the weapon.</summary>
    public required Node From { get; init; }

    /// <summary>Each stretches from one end to the other.</summary>
    public required IReadOnlyList<SpriteView> Bolts { get; init; }

    public float Thickness { get; init; } = 1;

    public required ParticleSystem Sparks { get; init; }

    public required ParticleSystem Shine { get; init; }

    public override void Attack(Healthable attackedEnemy)
    {
        base.Attack(attackedEnemy);
        // Zero or less marks a free bolt. With all in use, the hit shows just the base effect.
        var free = Array.FindIndex(_timesLeft, static time => time <= 0);
        if (free < 0)
            return;
        // Between 0.054 and 0.126 seconds.
        _timesLeft[free] = BoltSeconds * World.LooksRandom.Range(0.6f, 1.4f);
        var bounds = attackedEnemy.DamageColliderComponent.DamageCollider?.Bounds ?? default;
        var target = bounds.Center + World.LooksRandom.InsideUnitCircle() * bounds.Extents * 0.7f;
        Stretch(Bolts[free], target);
        Sparks.Emit(SparksOfHit, target);
        Shine.Emit(1, target);
    }

    public void Update()
    {
        for (var i = 0; i < _timesLeft.Length; i++)
        {
            // Bolts that have run out were already hidden in the step that ended them.
            if (_timesLeft[i] <= 0)
                continue;
            _timesLeft[i] -= World.Clock.Delta;
            Bolts[i].Enabled = _timesLeft[i] > 0;
        }
    }

    protected override void OnCreate() => _timesLeft = new float[Bolts.Count];

    private void Stretch(SpriteView bolt, Vector2 target)
    {
        var way = target - From.Position;
        // Distance over the sprite's drawn width: 1 over 2 gives 0.5, raised to 0.6, so a very
        // near target is overshot.
        var scale = MathF.Max(way.Length() / (bolt.Sprite!.Size.X * Screen.Unit), ShortestBolt);
        bolt.Node.Position = From.Position + way / 2;
        bolt.Node.Rotation = Angles.Of(way);
        // Short bolts get thinner in proportion, while long ones stretch only in length: a scale
        // of 1.5 keeps the plain Thickness.
        bolt.Node.LocalScale = new Vector2(scale, MathF.Min(scale, 1) * Thickness);
        bolt.FlipY = World.LooksRandom.Chance(0.5f);
        bolt.Enabled = true;
    }
}
