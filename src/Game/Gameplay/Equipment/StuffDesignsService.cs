using Zorvel.Data;
using Zorvel.Framework.Extensions;
using Zorvel.Progress;
using Zorvel.Services.Icons;

namespace Zorvel.Gameplay.Equipment;

/// <summary>The player's stock of equipment designs, which raising a slot takes.</summary>
public sealed class StuffDesignsService(IHeroProgress heroProgress, IIconService icons)
{
    public IReadOnlyList<PlayerStuffType> PlayerStuffTypes { get; } = Enum.GetValues<PlayerStuffType>();

    public int GetAmount(PlayerStuffType stuffType) => heroProgress.GetInventoryAmount(stuffType);

    public void SetAmount(PlayerStuffType stuffType, int amount) => heroProgress.SetInventoryAmount(stuffType, amount, true);

    public void Add(PlayerStuffType stuffType, int amountToAdd) => SetAmount(stuffType, GetAmount(stuffType) + amountToAdd);

    /// <summary>Without enough designs nothing happens.</summary>
    public void Spend(PlayerStuffType stuffType, int amountToSpend)
    {
        if (HasEnoughCurrency(stuffType, amountToSpend))
            SetAmount(stuffType, GetAmount(stuffType) - amountToSpend);
    }

    public bool HasEnoughCurrency(PlayerStuffType stuffType, int amount) => GetAmount(stuffType) >= amount;

    public Sprite GetSmallSprite(PlayerStuffType playerStuffType) => icons.GetDesignSmallIcon(playerStuffType);

    public Sprite GetMediumSprite(PlayerStuffType playerStuffType) => icons.GetDesignMediumIcon(playerStuffType);
}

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
