/*
 * Puts the designs and dust of a sale into its cells and label and then opens, but stays shut and
 * silent when the sale brought no dust.
 */
using System.Globalization;
using Zorvel.Framework.Ui;
using Zorvel.Gameplay.Equipment;
using Zorvel.Services.Audio;

namespace Zorvel.Shop.Inventory;

/// <summary>Shows what a sale has paid.</summary>
public sealed class SellResultWindow : BaseWindow
{
    [Inject] private readonly IAudioService _audioService = null!;
    [Inject] private readonly StuffDesignsService _designs = null!;

    /// <summary>One for each kind.</summary>
    public required IReadOnlyList<DesignItemUI> DesignCells { get; init; }

    public required Label DustText { get; init; }

    public void Show(SaleResult sale)
    {
        if (sale.Dust == 0)
            return;
        _audioService.PlaySound(UISoundType.Dust);
        // Cells and designs are paired by position, not by kind, and the pairing ends with the
        // shorter of the two.
        foreach (var (cell, (kind, count)) in DesignCells.Zip(sale.Designs))
            cell.SetData(_designs.GetMediumSprite(kind), count);
        DustText.Text = sale.Dust.ToString(CultureInfo.InvariantCulture);
        Show();
    }
}
