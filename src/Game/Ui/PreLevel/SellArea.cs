using Zorvel.Framework.Extensions;
using Zorvel.Framework.Ui;
using Zorvel.Gameplay.Towers;

namespace Zorvel.Ui.PreLevel;

/// <summary>Where a block is dropped to be sold. It lights up while a block is held, with the price.</summary>
public sealed class SellArea : BaseWindow
{
    [Inject] private readonly TowerBlocksService _towerBlocksService = null!;

    /// <summary>Seen while no block is held.</summary>
    public required Node InactiveArea { get; init; }

    public required Node ActiveArea { get; init; }

    public required Label PriceText { get; init; }

    /// <summary>What a block must cover to be sold.</summary>
    public required Node AreaCenter { get; init; }

    /// <param name="cost">What was spent on the block.</param>
    /// <param name="isModify">Whether anything was.</param>
    public void AreaState(int cost, bool isModify)
    {
        PriceText.Text = "+" + NumbersConverter.Convert(PriceOf(cost, isModify));
        SetActive(true);
        UITools.BumpScale(ActiveArea, 0);
    }

    public void SetActive(bool active)
    {
        ActiveArea.SetActive(active);
        InactiveArea.SetActive(!active);
    }

    public int PriceOf(int cost, bool isModify) => _towerBlocksService.GetSale() + (isModify ? cost : 0);

    public bool IsOverlapped(Bounds pickedBlockBounds) => pickedBlockBounds.Contains(AreaCenter.Position);
}
