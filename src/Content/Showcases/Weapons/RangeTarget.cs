/*
 * Builds a dummy enemy for weapon trials: Build puts collider, health, damage and view components
 * round a drawn figure, and OnStart then fills its health and records the damage events that it
 * gets.
 */
using System.Numerics;
using Zorvel.Data;
using Zorvel.Gameplay;
using Zorvel.Gameplay.Combat;

namespace Zorvel.Content.Showcases;

/// <summary>Stands still, takes every hit and counts them.</summary>
public sealed class RangeTarget : Healthable
{
    private const float EndlessHealth = 1e6f;

    public List<DamageData> Hits { get; } = [];

    public static Node Build(World world, string drawing)
    {
        var picture = world.Drawings["worlds/city/" + drawing];
        var figure = Figure.Build(picture, new Vector2(picture["torso"].Pivot.X, picture.Number("ground")), order: -10000);
        // The offset of half the height, 0.75, makes the box stand on the node's origin, where the
        // figure's ground point also lies.
        var size = new Vector2(0.9f, 1.5f);
        var collider = new BoxCollider { IsTrigger = true, Size = size, Offset = new Vector2(0, size.Y / 2) };
        return new Node(drawing)
        {
            collider,
            new RangeTarget(),
            new HealthComponent(),
            new EntityDamageComponent(),
            new DamageColliderComponent { DamageCollider = collider },
            new HealthableView { Content = figure, AnimationDamageScalePower = 0.3f },
            figure,
        }.OnLayer(PlayerLayers.EnemyRoad1).Tagged(PlayerTags.Enemy);
    }

    protected override void OnStart()
    {
        // A million points let ordinary hits add up without emptying it.
        InitHealth(EndlessHealth);
        DamageComponent.OnDamageTaken += Hits.Add;
    }
}
