using Zorvel.Gameplay.Combat;

namespace Zorvel.Gameplay.Enemies;

/// <summary>The explosions in which a boss goes down.</summary>
public sealed class BossDeathEffect : DeathEffect
{
    protected override void Place(Node effect, SortingGroup? group) =>
        effect.Position = Node.Need<DamageColliderComponent>().Center with { X = Node.Position.X };
}
