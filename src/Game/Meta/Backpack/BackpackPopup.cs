using Zorvel.Framework.Ui;

namespace Zorvel.Meta.Backpack;

/// <summary>Shows what the backpack holds, and what a larger one would hold and cost.</summary>
public sealed class BackpackPopup : BaseWindow
{
    /// <summary>The window without the shade around it.</summary>
    public required Node Frame { get; init; }

    public required BaseButton UpgradeButton { get; init; }

    public required Label ButtonTitle { get; init; }

    public required Label LevelTitle { get; init; }

    public required Label CurrentCapacityTitle { get; init; }

    public required Label NextCapacityTitle { get; init; }

    public required Label GemCostTitle { get; init; }

    public required Label GearCostTitle { get; init; }

    public required Node GearCostObject { get; init; }

    /// <summary>All that speaks of a next level.</summary>
    public required IReadOnlyList<Node> UpgradeObjects { get; init; }

    /// <param name="canUpgrade">Without it the button is grey, but tells by a press what is missing.</param>
    public void UpdateVisual(bool isMaxLevel, bool canUpgrade)
    {
        UpgradeButton.SetActiveState(canUpgrade);
        UpgradeButton.IsLocked = isMaxLevel;
        foreach (var node in UpgradeObjects)
            node.SetActive(!isMaxLevel);
    }

    public void SetCapacity(int current, int next) => (CurrentCapacityTitle.Text, NextCapacityTitle.Text) = ($"{current}", $"{next}");

    /// <param name="gearCost">Empty where it takes no gears.</param>
    public void SetupCost(string gearCost, string gemCost)
    {
        GearCostObject.SetActive(gearCost != "");
        (GearCostTitle.Text, GemCostTitle.Text) = (gearCost, gemCost);
    }
}
