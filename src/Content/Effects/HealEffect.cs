namespace Zorvel.Content.Effects;

/// <summary>Green crosses that rise from what was healed, each time it is woken.</summary>
internal static class HealEffect
{
    private const int BeforeWeapons = 500;

    /// <summary>It belongs beside the health bar, which hides when the health is full.</summary>
    public static Node Build(World world)
    {
        var pieces = new Pieces(world.Drawings);
        return new Node("Healing")
        {
            new SortingGroup { Order = BeforeWeapons },
            new Node("Ring") { pieces.Ring(1.6f, life: 0.5f).Tinted("8CFF7A") },
            new Node("Crosses") { pieces.Trickle(5, 1.1f, -2, "heal-1", "heal-2").Within(1.2f, 0.7f).For(2.5f) },
        }.At(0, 0.5f).Asleep();
    }
}
