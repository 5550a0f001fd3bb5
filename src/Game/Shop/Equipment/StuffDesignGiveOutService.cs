using Zorvel.Data;
using Zorvel.Framework.Extensions;

namespace Zorvel.Shop.Equipment;

/// <summary>Draws equipment designs by lot.</summary>
public sealed class StuffDesignGiveOutService
{
    /// <summary>Single designs of any kind that a slot can spend.</summary>
    public List<ItemDesignReward> GiveOutRandom(int count) =>
    [
        .. Enumerable.Range(0, Math.Max(count, 0)).Select(_ => new ItemDesignReward
        {
            StuffType = RandomExtensions.NextEnum(except: PlayerStuffType.Random), Count = 1,
        }),
    ];
}
