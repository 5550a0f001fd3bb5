namespace Zorvel.Content.Motions;

/// <summary>What moves in the inventory.</summary>
public static class InventoryMotions
{
    /// <summary>The arrow on what can be improved hops now and then.</summary>
    public static readonly Clip Beckon = Clip.Loop("beckon", 1.4f).Move("better", (0, 0, 0), (0.15f, 0, 8, Ease.OutQuad), (0.3f, 0, 0, Ease.InQuad), (0.9f, 0, 0));
}
