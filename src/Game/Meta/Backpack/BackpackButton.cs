using Zorvel.Framework.Ui;

namespace Zorvel.Meta.Backpack;

/// <summary>Opens the backpack from the inventory.</summary>
public sealed class BackpackButton : BaseButton
{
    public required Node UpgradeArrow { get; init; }

    public void SetUpgradeAvailabilityStatus(bool isAvailable) => UpgradeArrow.SetActive(isAvailable);
}
