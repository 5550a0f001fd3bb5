/*
 * Throws a fan of damaging bubbles and moves them by hand, without physics bodies. OnCreate sizes
 * the velocity array to the bubble list, so it has to run before Init, which stores the damage
 * values, places the bubbles and switches them on. From then on FixedUpdate moves each active
 * bubble, and once it stops rising tests it against enemies and then the road. A hit switches that
 * bubble off, so the node's active flag alone tells which ones still fly.
 */
using System.Numerics;
using Zorvel.Data;
using Zorvel.Framework.Extensions;
using Zorvel.Gameplay.Combat;
using Zorvel.Services.Effects;

namespace Zorvel.Gameplay.Abilities.Boosters;

/// <summary>
/// The small bubbles that fly out of a plasma burst and pop on an enemy or the road. Since they hurt they are no particles: they fly
/// by the battle's chance and in its steps.
/// </summary>
public sealed class PlasmaBoosterBubblesHandler : Component, IFixedUpdate
{
    private const float Gravity = 16;
    private const float Radius = 0.2f;
    private const float Fan = 32;

    [Inject] private readonly IEffectsService _effectsService = null!;

    /// <summary>
    /// Handed to the overlap query at each test, so that no new list is needed for each bubble and
    /// step.
    /// </summary>
    private readonly List<Collider> _contactResults = [];
    private Vector2[] _velocities = [];
    private float _flyBubbleAttackPower;
    private Node? _roadEffectsParent;
    private WeaponData? _weaponData;

    /// <summary>Off while they don't fly. The effect must last until all are down.</summary>
    public required IReadOnlyList<Node> Bubbles { get; init; }

    /// <summary>What is left of one.</summary>
    public required ParticleSystem Pop { get; init; }

    public void Init(float flyBubbleAttackPower, Node? roadEffectsParent, WeaponData? weaponData)
    {
        (_flyBubbleAttackPower, _roadEffectsParent, _weaponData) = (flyBubbleAttackPower, roadEffectsParent, weaponData);
        for (var i = 0; i < Bubbles.Count; i++)
        {
            // The angle is measured from straight up, hence sine for X and cosine for Y: 0 degrees
            // gives (0, 1), and 32 degrees about (0.53, 0.85). Every bubble therefore starts
            // upwards.
            var (sin, cos) = MathF.SinCos(RandomExtensions.GetRandom(-Fan, Fan) * Angles.ToRadians);
            _velocities[i] = new Vector2(sin, cos) * RandomExtensions.GetRandom(8f, 11f);
            Bubbles[i].LocalPosition = Vector2.UnitY;
            Bubbles[i].SetActive(true);
        }
    }

    public void FixedUpdate()
    {
        for (var i = 0; i < Bubbles.Count; i++)
        {
            if (!Bubbles[i].ActiveSelf)
                continue;
            // Speed changes before place, so the new speed already counts in this step. Shot
            // straight up at 8, a bubble climbs about 2 units (8 × 8 / (2 × 16)).
            _velocities[i].Y -= Gravity * Clock.StepLength;
            var place = Bubbles[i].Position += _velocities[i] * Clock.StepLength;
            // A rising bubble hits nothing, which lets it leave the burst first. The enemy is
            // tested before the road, and a hit there skips the road test, so no hole is left as
            // well.
            if (_velocities[i].Y > 0 || !(HitsEnemy(place) || HitsRoad(place)))
                continue;
            Pop.Emit(3, place);
            Bubbles[i].SetActive(false);
        }
    }

    protected override void OnCreate() => _velocities = new Vector2[Bubbles.Count];

    private bool HitsEnemy(Vector2 place)
    {
        World.Physics.OverlapCircle(place, Radius, PlayerLayers.EnemyFilter, _contactResults);
        foreach (var collider in _contactResults)
        {
            // Colliders without an enemy behind them are passed over. The first enemy found takes
            // the damage and ends the search, so one bubble hurts at most one.
            if (GameplayTools.GetEnemyHealthableByCollider(collider) is not { } enemy)
                continue;
            enemy.TakeDamage(new BoosterDamageData(_flyBubbleAttackPower, BoosterType.PlasmaGunBooster, _weaponData));
            return true;
        }
        return false;
    }

    private bool HitsRoad(Vector2 place)
    {
        if (place.Y > WorldConstants.Road1PosY)
            return false;
        // Only X comes from the bubble. The hole lies between 0.2 below and 0.4 above
        // FrontRoadExplosionY, so that several don't form a straight line.
        var height = WorldConstants.FrontRoadExplosionY - 0.2f + RandomExtensions.GetRandom(0, 0.6f);
        _effectsService.PlayAt(EffectName.PlasmaExplosionHole, place with { Y = height }, _roadEffectsParent);
        return true;
    }
}
