using Zorvel.Config;

namespace Zorvel.Gameplay.Towers;

/// <summary>What the next block costs and what the last one sells for.</summary>
public sealed class PriceBlocksService(IConfigService config, IBlocksInteractionSystem blocks)
{
    public int GetPrice() => config.PriceBlocksConfig.GetPrice(blocks.BlocksCount);

    public int GetSale() => config.PriceBlocksConfig.GetPrice(blocks.BlocksCount - 1);
}
