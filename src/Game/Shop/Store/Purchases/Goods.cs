using Zorvel.Data;
using Zorvel.Framework.Ui;

namespace Zorvel.Shop.Store;

/// <summary>What a purchase gives, and what the player sees and hears of it.</summary>
/// <param name="Rewards">Without any there is no rewards screen.</param>
/// <param name="Place">Where the currencies come from, as analytics names it.</param>
public sealed record Goods(RewardData? Rewards = null, string? Place = null)
{
    public UISoundType? Sound { get; init; }

    /// <summary>Called as soon as the player owns them.</summary>
    public Action? Given { get; init; }

    /// <summary>Called when he has seen them.</summary>
    public Action? Claimed { get; init; }
}
