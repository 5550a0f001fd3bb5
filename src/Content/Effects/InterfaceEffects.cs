/*
 * Builds bursts for rewards, purchases and spending through Effect.OfInterface, which scales them
 * by 1 / Screen.Unit and sets each piece to real time, so they still play while the game stands
 * still.
 */
namespace Zorvel.Content.Effects;

/// <summary>The sparkle of things that are won, bought and spent.</summary>
[Catalog]
public static class InterfaceEffects
{
    public static Node UICurrencyRewardItem(World world) => Effect.OfInterface(world, p => [p.Ring(1.3f, "ring-2"), p.Twinkles(9, 1.1f, 1, Bits.Sparkles)]);

    public static Node UIStuffRewardItem(World world) => Effect.OfInterface(world, p =>
        [p.Ring(1.7f), p.Twinkles(12, 1.3f, 1.1f, Bits.Sparkles), p.Debris(6, 9, 0.9f, Bits.Stars)]);

    public static Node UIPurchaseEffect(World world) => Effect.OfInterface(world, p =>
        [p.Ring(2.4f, life: 0.4f), p.Debris(14, 13, 1.1f, Bits.Stars), p.Flutter(10, 12, 1, "paper-2", "feather-2"), p.Twinkles(16, 2, 1.2f, Bits.Sparkles)]);

    /// <summary>
    /// The slash in the name keeps Sprites from putting effects/ in front of it.
    /// </summary>
    public static Node SpendTicketEffect(World world) => Effect.OfInterface(world, p => [p.Bang(1.1f, "ui/icon-ticket", 0.7f), p.Twinkles(8, 0.8f, 0.9f, Bits.Sparkles)]);
}
