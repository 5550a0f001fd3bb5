using Zorvel.Data;

namespace Zorvel.Shop.Equipment;

/// <summary>Draws equipment designs by lot.</summary>
public interface IStuffDesignGiveOutService
{
    /// <summary>Single designs of any kind that a slot can spend.</summary>
    List<ItemDesignReward> GiveOutRandom(int count);
}
