namespace Zorvel.Ui.Rewards;

/// <summary>The layouts for few, more and many rewards.</summary>
public sealed record RewardsLayoutConfig(GameEventUILayoutData MinLayoutData, GameEventUILayoutData CenterLayoutData, GameEventUILayoutData MaxLayoutData)
{
    /// <summary>Each for exactly its number of views.</summary>
    public IReadOnlyList<GameEventUILayoutData> UniqueLayouts { get; init; } = [];

    public GameEventUILayoutData ResolveLayout(int elementsCount) =>
        UniqueLayouts.FirstOrDefault(layout => layout.ElementsCount == elementsCount)
        ?? (elementsCount <= MinLayoutData.ElementsCount ? MinLayoutData
            : elementsCount <= CenterLayoutData.ElementsCount ? CenterLayoutData
            : MaxLayoutData);
}
