using Zorvel.Config;
using Zorvel.Data;
using Zorvel.Framework.Ui;
using Zorvel.Progress;
using Zorvel.Services.Audio;

namespace Zorvel.Gameplay.Equipment;

/// <summary>The hero's equipment: what he owns, what he wears and what it is worth.</summary>
public sealed class PlayerStuffService(
    AllPlayerStuffConfigLists equipment,
    IHeroProgress heroProgress,
    IConfigService config,
    PlayerStuffGiveOutService giveOut,
    SellStuffService selling,
    IAudioService audioService) : IInitializable
{
    public event Action? OnRarityChanged;

    /// <summary>The hero is to put on what he wears anew.</summary>
    public event Action? OnAppliedStuffUpdated;

    /// <summary>Items have come past the inventory, which is to show them.</summary>
    public event Action? OnUIUpdateManuallyCalled;

    public void Initialize()
    {
        foreach (var item in heroProgress.Model.Stuff)
            Link(item);
        giveOut.CreateStartStuffIfEmpty();
    }

    public List<PlayerStuffData> GetAppliedStuffList() => heroProgress.Model.Stuff.FindAll(item => item.isApplied);

    /// <summary>Of each kind the item that beats the worn one.</summary>
    public List<PlayerStuffData> GetNotAppliedBestStuffList() => heroProgress.GetBestStuffListPerTypes(false);

    public List<PlayerStuffData> GetAllStuffInStock() => heroProgress.Model.Stuff;

    public bool HasNotAppliedBetterStuff() => GetNotAppliedBestStuffList().Count > 0;

    public bool HasStuffForSell() =>
        GetNotAppliedBestStuffList().Count + GetAppliedStuffList().Count < GetAllStuffInStock().Count;

    public void ApplySingleStuff(PlayerStuffData item)
    {
        if (item.isApplied)
            return;
        audioService.PlaySound(SoundOf(item.stuffType));
        heroProgress.ApplySingleStuff(item);
        OnRarityChanged?.Invoke();
        OnAppliedStuffUpdated?.Invoke();
    }

    public void ApplyAllBest() => GetNotAppliedBestStuffList().ForEach(ApplySingleStuff);

    /// <summary>Sells all that is neither worn nor the best replacement for what is worn.</summary>
    public SaleResult SellTrash() => selling.Calculate(heroProgress.RemoveTrash());

    public void SetStuffLevel(PlayerStuffType stuffType, int level)
    {
        heroProgress.SetLevel(stuffType, level);
        OnAppliedStuffUpdated?.Invoke();
    }

    /// <summary>Of the worn item.</summary>
    public long GetStuffEffect(PlayerStuffType stuffType) => heroProgress.GetAppliedSingleStuff(stuffType)?.Effect() ?? 0;

    public float GetPlayerAttack() => GetStuffEffect(PlayerStuffType.Weapon) + GetStuffEffect(PlayerStuffType.Booster);

    public int GetMaxRarity() => heroProgress.Model.Stuff.Max(item => item.rarityIndex);

    /// <summary>For developers: one of each piece.</summary>
    public void DebugGiveAllStuff()
    {
        heroProgress.AddStuff(
            [.. equipment.Lists.SelectMany(kind => kind.Configs.Select((_, rarity) => giveOut.CreateStuff(kind.StuffType, rarity, false)))]);
        OnUIUpdateManuallyCalled?.Invoke();
    }

    private void Link(PlayerStuffData item)
    {
        var configs = equipment.Lists.First(list => list.StuffType == item.stuffType).Configs;
        item.Config = configs[Math.Clamp(item.rarityIndex, 0, configs.Count - 1)];
        item.RarityEffectParamConfigConfig = config.WeaponRarityEffectParamConfig;
    }

    private static UISoundType SoundOf(PlayerStuffType stuffType) => stuffType switch
    {
        PlayerStuffType.TopClothes or PlayerStuffType.BodyClothes => UISoundType.EquipCloth,
        PlayerStuffType.Booster => UISoundType.EquipGrenade,
        PlayerStuffType.Weapon => UISoundType.EquipGun,
        _ => throw new ArgumentOutOfRangeException(nameof(stuffType), stuffType, null),
    };
}
