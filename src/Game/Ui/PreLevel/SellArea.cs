using Zorvel.Framework.Extensions;
using Zorvel.Framework.Ui;
using Zorvel.Gameplay.Towers;

namespace Zorvel.Ui.PreLevel;

/// <summary>Where a block is dropped to be sold. It comes while a block is held, with the price.</summary>
public sealed class SellArea : BaseWindow
{
    [Inject] private readonly PriceBlocksService _priceBlocksService = null!;

    public required Label PriceText { get; init; }

    /// <summary>What a block must cover to be sold.</summary>
    public required Node AreaCenter { get; init; }

    /// <param name="cost">What was spent on the block.</param>
    /// <param name="isModify">Whether anything was.</param>
    public void AreaState(int cost, bool isModify)
    {
        PriceText.Text = "+" + NumbersConverter.Convert(PriceOf(cost, isModify));
        Show();
    }

    public int PriceOf(int cost, bool isModify) => _priceBlocksService.GetSale() + (isModify ? cost : 0);

    public bool IsOverlapped(Bounds pickedBlockBounds) => pickedBlockBounds.Contains(AreaCenter.Position);
}
