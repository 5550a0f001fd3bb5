using Zorvel.Data;
using Zorvel.Framework.Extensions;

namespace Zorvel.Shop.Equipment;

public sealed class StuffDesignGiveOutService : IStuffDesignGiveOutService
{
    public List<ItemDesignReward> GiveOutRandom(int count) =>
    [
        .. Enumerable.Range(0, Math.Max(count, 0)).Select(_ => new ItemDesignReward
        {
            StuffType = RandomExtensions.NextEnum(except: PlayerStuffType.Random), Count = 1,
        }),
    ];
}
