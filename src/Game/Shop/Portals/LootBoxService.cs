using Zorvel.Data;
using Zorvel.Framework.Extensions;
using Zorvel.Gameplay.Equipment;
using Zorvel.Gameplay.Weapons;
using Zorvel.Progress;
using Zorvel.Services;

namespace Zorvel.Shop.Portals;

/// <summary>Rolls the portals. What it returns is the player's already.</summary>
public sealed class LootBoxService(
    LootBoxChancesConfig chances, LootBoxProgressService progress, PlayerStuffGiveOutService giveOut, IHeroProgress heroProgress,
    WeaponDetailsCurrencyService weaponDetails)
{
    public LootBoxChancesConfig ChancesConfig => chances;

    /// <summary>The portal level can rise between two rolls, and the next one has its odds.</summary>
    /// <param name="callback">Called whenever the bar of the portal level is full.</param>
    public List<PlayerStuffData> RollStuff(int rollsCount, Action? callback)
    {
        RandomExtensions.ForgetSeed();
        List<PlayerStuffData> found = [];
        for (var roll = 1; roll <= rollsCount; roll++)
        {
            found.Add(rollsCount == 1 && !progress.IsGivenFirstGreenItem ? FirstFind() : giveOut.GetRandomStuff(giveOut.ActiveTable));
            progress.UpdateProgress(1, callback, notify: roll == rollsCount);
        }
        heroProgress.AddStuff(found);
        return found;
    }

    public List<WeaponLevelingDetailsReward> RollWeaponDetails(int rollsCount)
    {
        RandomExtensions.ForgetSeed();
        var found = Enumerable.Range(0, rollsCount).Select(_ => giveOut.GetRandomDetails(chances)).ToList();
        foreach (var kind in found.GroupBy(static reward => reward.weaponType))
            weaponDetails.Add(kind.Key, kind.Sum(static reward => reward.count));
        return found;
    }

    private PlayerStuffData FirstFind()
    {
        progress.IsGivenFirstGreenItem = true;
        return giveOut.GiveGreenStuff();
    }
}
