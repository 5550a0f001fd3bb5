using Zorvel.Data;
using Zorvel.Framework.Extensions;
using Zorvel.Progress;
using Zorvel.Services.Currencies;

namespace Zorvel.Gameplay.Equipment;

/// <summary>Turns sold equipment into designs of its kind and dust. What the hero has no room for is sold by itself.</summary>
public sealed class SellStuffService(SellStuffConfig config, StuffDesignsService designs, DustCurrencyService dust, IHeroProgress heroProgress)
    : IInitializable, IDisposable
{
    /// <summary>So many pieces were sold for want of room.</summary>
    public event Action<int, SaleResult>? OnSurplusSold;

    public void Initialize() => heroProgress.OnDuplicatesRemoved += Sell;

    public void Dispose() => heroProgress.OnDuplicatesRemoved -= Sell;

    /// <summary>Draws what the items are worth, and pays it.</summary>
    public SaleResult Calculate(IEnumerable<PlayerStuffData> items)
    {
        var result = ExecuteCalculation(items);
        ApplyResult(result);
        return result;
    }

    private void Sell(IReadOnlyList<PlayerStuffData> items)
    {
        var sale = Calculate(items);
        OnSurplusSold?.Invoke(items.Count, sale);
    }

    private SaleResult ExecuteCalculation(IEnumerable<PlayerStuffData> items)
    {
        var counts = new OrderedDictionary<PlayerStuffType, int>
        {
            [PlayerStuffType.BodyClothes] = 0, [PlayerStuffType.Booster] = 0, [PlayerStuffType.TopClothes] = 0, [PlayerStuffType.Weapon] = 0,
        };
        var total = 0;
        foreach (var item in items)
        {
            var worth = config.SellStuffParameters[Math.Clamp(item.rarityIndex, 0, config.SellStuffParameters.Count - 1)];
            counts[item.stuffType] += RandomExtensions.GetRandom(worth.DesignsMin, worth.DesignsMax);
            total += RandomExtensions.GetRandom(worth.DustMin, worth.DustMax);
        }
        return new(counts, total);
    }

    private void ApplyResult(SaleResult result)
    {
        foreach (var (kind, count) in result.Designs)
            designs.Add(kind, count);
        dust.Add(result.Dust);
    }
}

/// <summary>What sold equipment brings. The designs name every kind, also those of which there are none.</summary>
public sealed record SaleResult(OrderedDictionary<PlayerStuffType, int> Designs, int Dust);
