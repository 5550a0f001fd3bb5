using Zorvel.Data;

namespace Zorvel.Balance;

/// <summary>What a player thinks of the things on sale.</summary>
public interface IBuyer
{
    /// <summary>The next thing to buy of those that can be paid, or none to keep the coins.</summary>
    Offer? Choose(IReadOnlyList<Offer> affordable, IReadOnlyList<BlockData> tower);
}
