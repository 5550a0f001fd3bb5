namespace Zorvel.DevTools;

/// <summary>What the developers' tools are made of.</summary>
public sealed record InGameDebugConfig
{
    /// <summary>The key that opens the menu.</summary>
    public int DebugActivationCode { get; init; } = 'd';

    public required Template DebugRoot { get; init; }

    public required Template Profiler { get; init; }

    public required Template Console { get; init; }

    /// <summary>Loaded only when it is opened in a build that did not start with it.</summary>
    public required AssetReference<Template> Configuration { get; init; }

    public IReadOnlyList<DebugPageDefinition> Pages { get; init; } =
    [
        DebugPageDefinition.Of<DebugBuildPagePresenter>(DebugPageType.Build, isFullPage: true),
        DebugPageDefinition.Of<DebugGiveoutPagePresenter>(DebugPageType.Giveout, isFullPage: true),
        DebugPageDefinition.Of<DebugTowerPagePresenter>(DebugPageType.Tower),
        DebugPageDefinition.Of<DebugLevelPagePresenter>(DebugPageType.Level),
        DebugPageDefinition.Of<DebugFeaturesPagePresenter>(DebugPageType.Features),
        DebugPageDefinition.Of<DebugHeroPagePresenter>(DebugPageType.Hero),
        DebugPageDefinition.Of<DebugWeaponPagePresenter>(DebugPageType.Weapon),
        DebugPageDefinition.Of<DebugShopPagePresenter>(DebugPageType.Shop),
        DebugPageDefinition.Of<DebugSummaryPagePresenter>(DebugPageType.ClassicSummary, isFullPage: true),
        DebugPageDefinition.Of<DebugGameplayPagePresenter>(DebugPageType.Gameplay),
    ];
}
