using System.Numerics;
using Zorvel.Data;
using Zorvel.Gameplay.Combat;

namespace Zorvel.Tests.Gameplay;

/// <summary>Something to hit.</summary>
internal sealed class Victim : Healthable
{
    public int Deaths { get; private set; }

    public static Template Template { get; } = new("Victim", static () =>
    {
        var collider = new BoxCollider { Size = Vector2.One };
        return new Node
        {
            collider,
            new Victim(),
            new HealthComponent(),
            new EntityDamageComponent(),
            new InvulnerabilityHandler(),
            new DamageColliderComponent { DamageCollider = collider },
            new HealthableView(),
        };
    });

    protected override void DiedAction(DamageData lastDamageData)
    {
        base.DiedAction(lastDamageData);
        Deaths++;
    }
}
