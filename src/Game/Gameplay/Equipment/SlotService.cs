using Zorvel.Config;
using Zorvel.Data;
using Zorvel.Framework.Logging;
using Zorvel.Progress;
using Zorvel.Services.Currencies;

namespace Zorvel.Gameplay.Equipment;

/// <summary>Each kind of equipment has a slot, whose level is that of all its items. Dust and designs raise it.</summary>
public sealed class SlotService(
    SlotUpgradeConfig prices, IConfigService config, IHeroProgress heroProgress, DustCurrencyService dust, StuffDesignsService designs,
    PlayerStuffService equipment)
{
    /// <summary>With the new level.</summary>
    public event Action<PlayerStuffType, int>? OnSlotLevelChanged;

    /// <summary>Once for all the levels that one wish of the player has brought.</summary>
    public event Action? OnSlotUIChanged;

    public int GetLevel(PlayerStuffType kind) => heroProgress.GetSlotLevel(kind);

    public bool IsAtMaxLevel(PlayerStuffType kind) => GetLevel(kind) >= GetSlotMaxLevel(kind);

    public int DustNeedToUpgrade(PlayerStuffType kind) => prices.GetDustNeedToUpgrade(GetLevel(kind));

    public int DesignsNeedToUpgrade(PlayerStuffType kind) => prices.GetDesignsNeedToUpgrade(GetLevel(kind));

    /// <param name="isDebug">Whatever it costs.</param>
    public bool IsReadyToUpgrade(PlayerStuffType kind, bool isDebug = false) => RiseOf(kind, mostLevels: 1, isDebug).Levels > 0;

    public bool AnySlotsReadyToUpgrade() => designs.PlayerStuffTypes.Any(kind => IsReadyToUpgrade(kind));

    public void UpgradeSlotSingle(PlayerStuffType kind, bool isDebug = false)
    {
        if (TryRaise(kind, RiseOf(kind, mostLevels: 1, isDebug)))
            OnSlotUIChanged?.Invoke();
        else if (IsAtMaxLevel(kind))
            Log.PlayerStuff.Debug("The current level {0} is max than the permissible level {1}.", GetLevel(kind), GetSlotMaxLevel(kind));
    }

    /// <summary>As far as the player can pay.</summary>
    public void UpgradeSlotMax(PlayerStuffType kind, bool isDebug = false)
    {
        TryRaise(kind, RiseOf(kind, mostLevels: int.MaxValue, isDebug));
        OnSlotUIChanged?.Invoke();
    }

    /// <summary>For developers; costs nothing.</summary>
    public void UpgradeSlotToLevel(PlayerStuffType kind, int level)
    {
        if (level > GetSlotMaxLevel(kind))
            return;
        SetLevel(kind, level);
        OnSlotLevelChanged?.Invoke(kind, level);
        OnSlotUIChanged?.Invoke();
    }

    private int GetSlotMaxLevel(PlayerStuffType kind) =>
        config.SlotLevelLimitationConfig.Data.FindLast(row => row.PlayerStuffType == kind)?.Level ?? 0;

    /// <summary>How far a slot can be raised, and what that takes of the player's stock.</summary>
    private Rise RiseOf(PlayerStuffType kind, int mostLevels, bool isDebug)
    {
        var (level, max) = (GetLevel(kind), GetSlotMaxLevel(kind));
        var (dustLeft, designsLeft) = (dust.Amount, designs.GetAmount(kind));
        var rise = new Rise(0, 0, 0);
        for (; level < max && rise.Levels < mostLevels; level++)
        {
            var (dustCost, designsCost) = (prices.GetDustNeedToUpgrade(level), prices.GetDesignsNeedToUpgrade(level));
            var (hasDust, hasDesigns) = (dustLeft - rise.Dust >= dustCost, designsLeft - rise.Designs >= designsCost);
            if (!isDebug && !(hasDust && hasDesigns))
                break;
            rise = new Rise(rise.Levels + 1, rise.Dust + (hasDust ? dustCost : 0), rise.Designs + (hasDesigns ? designsCost : 0));
        }
        return rise;
    }

    /// <summary>All levels at once: each save of a large stock takes its time.</summary>
    private bool TryRaise(PlayerStuffType kind, Rise rise)
    {
        if (rise.Levels == 0)
            return false;
        var level = GetLevel(kind);
        dust.Spend(rise.Dust);
        designs.Spend(kind, rise.Designs);
        SetLevel(kind, level + rise.Levels);
        for (var step = 1; step <= rise.Levels; step++)
            OnSlotLevelChanged?.Invoke(kind, level + step);
        return true;
    }

    private void SetLevel(PlayerStuffType kind, int level)
    {
        // The items' levels are saved with it.
        heroProgress.SetSlotLevel(kind, level, notify: false);
        equipment.SetStuffLevel(kind, level);
    }

    private readonly record struct Rise(int Levels, long Dust, int Designs);
}
