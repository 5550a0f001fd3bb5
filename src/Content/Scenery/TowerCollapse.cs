using System.Numerics;
using Zorvel.Gameplay.Towers;

namespace Zorvel.Content.Scenery;

/// <summary>Lets the stack topple when the hero is lost: the blocks tumble to the road, and he drops onto the carriage.</summary>
public sealed class TowerCollapse : Component
{
    private const float HeroGravity = 24;
    private const float HeroVanishesAfter = 1.16f;
    private const int PuffsOfBlock = 4;
    private const int PuffsOfHero = 8;

    private static readonly Vector2 Lying = new(-0.1f, 0.4f);

    /// <summary>Rises where something lands.</summary>
    public required ParticleSystem Dust { get; init; }

    /// <summary>Called by the carriage's clip.</summary>
    public void FallApart()
    {
        var tower = Node.Need<Tower>();
        tower.BlocksFalling.Enabled = false;
        foreach (var (floor, block) in tower.Blocks.List.Index())
            Topple(block, floor);
        var place = tower.PlayerParentTransform;
        var deck = tower.BlocksStartPoint.LocalPosition;
        var seconds = MathF.Sqrt(2 * MathF.Max(place.LocalPosition.Y - deck.Y, 0) / HeroGravity);
        place.TweenLocalPosition(deck, seconds).Ease(Ease.InQuad).LinkedTo(this);
        Vanish(tower).Forget();
    }

    private void Topple(Block block, int floor)
    {
        var random = World.LooksRandom;
        var speed = random.Range(2.6f, 3.8f) + floor * 0.4f;
        var velocity = new Vector2(floor % 3 == 1 ? -speed * 0.6f : speed, random.Range(3, 5.5f));
        block.HealthView.HealthBar?.Hide();
        if (block.DamageColliderComponent.DamageCollider is { } collider)
            collider.Enabled = false;
        block.Node.Add(new Tumbling(block.Bounds.Size, velocity) { Landed = place => Dust.Emit(PuffsOfBlock, place) });
    }

    private async Task Vanish(Tower tower)
    {
        await World.Waits.Seconds(HeroVanishesAfter, DestroyToken);
        Dust.Emit(PuffsOfHero, tower.Player.Node.Position + Lying);
    }
}
