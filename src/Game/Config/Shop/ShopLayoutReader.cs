/*
 * Turns the rows of a sheet into shop tabs with sections and cards. Read passes each row to
 * ReadRow, which keeps the current tab and section in fields, so the order of rows matters. Place
 * links a section to its tab only at the section's first card, so tabs and sections without cards
 * stay out of the result.
 */
using Zorvel.Config.Tables;
using Zorvel.Data;

namespace Zorvel.Config;

/// <summary>
/// Reads product cards from top to bottom: a row that names a tab or section opens it for the rows below,
/// and a section with a card belongs to the tab of its first one.
/// </summary>
internal sealed class ShopLayoutReader
{
    /// <summary>
    /// Ids seen so far in the whole sheet, kept only to notice duplicates.
    /// </summary>
    private readonly Dictionary<string, ShopTab> _tabs = [];
    private readonly Dictionary<string, ShopSection> _sections = [];
    private readonly List<ShopTab> _filled = [];
    private ShopTab? _tab;
    private ShopSection? _section;

    /// <summary>
    /// Use a new reader for each sheet, since the fields are not cleared and the returned list is
    /// the reader's own.
    /// </summary>
    public List<ShopTab> Read(Sheet sheet)
    {
        foreach (var row in sheet.Rows)
            ReadRow(row);
        return _filled;
    }

    private void ReadRow(SheetRow row)
    {
        var key = row.Text("LOCALIZATION_KEY");
        // Tab, section and product are handled in this order so that one row can open both and
        // place a card in them.
        if (row.Text("TAB_ID") is { Length: > 0 } tab)
            _tab = Open(row, "TAB_ID", _tabs, tab, new ShopTab { Id = tab, LocalizationKey = key });
        if (row.Text("SECTION_ID") is { Length: > 0 } section)
            _section = Open(row, "SECTION_ID", _sections, section, new ShopSection { Id = section, LocalizationKey = key });
        if (row.Text("PRODUCT_ID") is { Length: > 0 } product)
            Place(row, product);
    }

    private static T Open<T>(SheetRow row, string column, Dictionary<string, T> opened, string id, T opening)
    {
        if (!opened.TryAdd(id, opening))
            row.Fatal(column, $"{id} stands here twice");
        return opening;
    }

    private void Place(SheetRow row, string product)
    {
        if (_tab is null || _section is null)
        {
            row.Fatal("PRODUCT_ID", $"{product} stands above the first tab or section");
            return;
        }

        // Must be tested before the card is added, as the count of 0 marks the first card.
        if (_section.Data.Count == 0)
            Attach(_section, _tab);
        _section.Data.Add(new ShopMeta
        {
            TabId = _tab.Id,
            SectionId = _section.Id,
            ProductId = product,
            LayoutType = row.Word("LAYOUT_TYPE", ShopUtils.Layouts, ShopLayoutType.None),
            Tag = row.Word("TAG", ShopUtils.Tags, ShopTag.None),
            IconType = row.Word("ICON_TYPE", ShopUtils.Icons, ShopIconType.None),
        });
    }

    private void Attach(ShopSection section, ShopTab tab)
    {
        // The first section brings its tab into the result, so tabs are ordered by their first
        // card: if A opens before B but only B gets a card, the result is B alone.
        if (tab.Sections.Count == 0)
            _filled.Add(tab);
        tab.Sections.Add(section);
    }
}
