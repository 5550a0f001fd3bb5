using Zorvel.Config;

namespace Zorvel.Shop.Window;

/// <summary>Hides empty shelves with their headings, and the counters of what this game does without.</summary>
public sealed class ShopGroupHandler : UiComponent
{
    [Inject] private readonly IConfigService _config = null!;

    public required Node BossKeysCounter { get; init; }

    public required Node FuelCounter { get; init; }

    public void Refresh(IReadOnlyList<ShopViewData> sections)
    {
        FuelCounter.SetActive(_config.FuelEnabled);
        BossKeysCounter.SetActive(_config.BossModeType == 0);
        foreach (var section in sections)
        {
            foreach (var shelf in section.Layouts)
                shelf.Node.SetActive(!shelf.IsEmpty);
            section.Section.Node.SetActive(section.Layouts is not [.., { IsEmpty: true }]);
        }
        foreach (var page in sections.Select(static section => section.Tab).Distinct())
            page.SoldOut.SetActive(page.IsEmpty);
        World.Layout.Rebuild(Rect);
    }
}
