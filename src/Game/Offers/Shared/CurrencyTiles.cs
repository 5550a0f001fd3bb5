using Zorvel.Data;

namespace Zorvel.Offers;

/// <summary>A tile for each currency that an offer shows.</summary>
public sealed class CurrencyTiles(IReadOnlyDictionary<CurrencyType, PrizeTile> tiles)
{
    public void Show(IEnumerable<(CurrencyType Currency, int Count)> contents)
    {
        var counts = contents.ToLookup(static entry => entry.Currency, static entry => entry.Count);
        foreach (var (currency, tile) in tiles)
            tile.Show(counts[currency].Sum());
    }
}
