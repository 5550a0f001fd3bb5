using Zorvel.Progress;

namespace Zorvel.Offers.Boost;

/// <summary>Whoever holds the boost in a save from before there was a trial has paid for it.</summary>
public sealed class GameBoostMigrationRule(IShopProgress shopProgress) : IInitializable
{
    public void Initialize()
    {
        var data = shopProgress.Model.GameBoostOfferData;
        if (data.IsMigration)
            return;
        data.IsMigration = true;
        if (data.IsBought)
            data.PassedTime = TimeSpan.MaxValue;
        shopProgress.SaveData(true);
    }
}
