using Zorvel.Data;
using Zorvel.Framework.Ui;
using Zorvel.Ui.Rewards;

namespace Zorvel.Shop.Inventory;

/// <summary>An item that can be tapped, in the list or in its slot.</summary>
public sealed class PlayerStuffItemUI : BaseButton
{
    public event Action<PlayerStuffData>? OnItemClicked;

    public required PlayerStuffPicture Picture { get; init; }

    /// <summary>Says that a tap leads to something better.</summary>
    public required Node UpgradeArrow { get; init; }

    public PlayerStuffData? StuffData { get; private set; }

    public void SetData(PlayerStuffData item, bool promisesMore)
    {
        StuffData = item;
        Picture.Show(item);
        UpgradeArrow.SetActive(promisesMore);
    }

    protected override void OnAwake()
    {
        base.OnAwake();
        OnClicked += () =>
        {
            if (StuffData != null)
                OnItemClicked?.Invoke(StuffData);
        };
    }
}
