namespace Zorvel.Shop.Window;

/// <summary>Where a section of the shop stands, and its shelves.</summary>
/// <param name="Index">Of its page.</param>
public sealed record ShopViewData(int Index, ShopTabLayout Tab, ShopSectionLayout Section, IReadOnlyList<ShopLayoutBase> Layouts);
