using Zorvel.Config;
using Zorvel.Data;
using Zorvel.Framework.Logging;
using Zorvel.Progress;
using Zorvel.Services.Currencies;

namespace Zorvel.Shop.Equipment;

/// <summary>Each kind of equipment has a slot, whose level is that of all its items. Dust and designs raise it.</summary>
public sealed class SlotService(
    SlotUpgradeConfig prices, IConfigService config, IHeroProgress heroProgress, DustCurrencyService dust, StuffDesignsService designs)
{
    // It makes its items through one who asks here for their level.
    [Inject] private readonly PlayerStuffService _equipment = null!;

    /// <summary>With the new level.</summary>
    public event Action<PlayerStuffType, int>? OnSlotLevelChanged;

    /// <summary>Once for all the levels that one wish of the player has brought.</summary>
    public event Action? OnSlotUIChanged;

    public int GetLevel(PlayerStuffType kind) => heroProgress.GetSlotLevel(kind);

    public bool IsAtMaxLevel(PlayerStuffType kind) => GetLevel(kind) >= GetSlotMaxLevel(kind);

    public int DustNeedToUpgrade(PlayerStuffType kind) => prices.GetDustNeedToUpgrade(GetLevel(kind));

    public int DesignsNeedToUpgrade(PlayerStuffType kind) => prices.GetDesignsNeedToUpgrade(GetLevel(kind));

    /// <param name="isDebug">Whatever it costs.</param>
    public bool IsReadyToUpgrade(PlayerStuffType kind, bool isDebug = false) =>
        !IsAtMaxLevel(kind)
        && (isDebug || (designs.HasEnoughCurrency(kind, DesignsNeedToUpgrade(kind)) && dust.HasEnoughCurrency(DustNeedToUpgrade(kind))));

    public bool AnySlotsReadyToUpgrade() => designs.PlayerStuffTypes.Any(kind => IsReadyToUpgrade(kind));

    public void UpgradeSlotSingle(PlayerStuffType kind, bool isDebug = false)
    {
        if (TryUpgrade(kind, isDebug))
            OnSlotUIChanged?.Invoke();
        else if (IsAtMaxLevel(kind))
            Log.PlayerStuff.Debug("The current level {0} is max than the permissible level {1}.", GetLevel(kind), GetSlotMaxLevel(kind));
    }

    /// <summary>As far as the player can pay.</summary>
    public void UpgradeSlotMax(PlayerStuffType kind, bool isDebug = false)
    {
        while (TryUpgrade(kind, isDebug))
        {
        }
        OnSlotUIChanged?.Invoke();
    }

    /// <summary>For developers; costs nothing.</summary>
    public void UpgradeSlotToLevel(PlayerStuffType kind, int level)
    {
        if (level > GetSlotMaxLevel(kind))
            return;
        SetLevel(kind, level);
        OnSlotUIChanged?.Invoke();
    }

    private int GetSlotMaxLevel(PlayerStuffType kind) =>
        config.SlotLevelLimitationConfig.Data.FindLast(row => row.PlayerStuffType == kind)?.Level ?? 0;

    private bool TryUpgrade(PlayerStuffType kind, bool isDebug)
    {
        if (!IsReadyToUpgrade(kind, isDebug))
            return false;
        dust.Spend(DustNeedToUpgrade(kind));
        designs.Spend(kind, DesignsNeedToUpgrade(kind));
        SetLevel(kind, GetLevel(kind) + 1);
        return true;
    }

    private void SetLevel(PlayerStuffType kind, int level)
    {
        heroProgress.SetSlotLevel(kind, level, true);
        _equipment.SetStuffLevel(kind, level);
        OnSlotLevelChanged?.Invoke(kind, level);
    }
}
