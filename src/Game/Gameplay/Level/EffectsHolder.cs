namespace Zorvel.Gameplay.Level;

/// <summary>What holes, flames and other traces on the road hang on.</summary>
public sealed class EffectsHolder : Component
{
    public required Node RoadHitBulletEffectRoot { get; init; }

    public void SetSortingLayer(int order) => Node.Need<SortingGroup>().Order = order;
}
