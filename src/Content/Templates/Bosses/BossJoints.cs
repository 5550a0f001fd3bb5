using Zorvel.Content.Templates.Towers;

namespace Zorvel.Content.Templates.Bosses;

/// <summary>What the template of every boss has beside the parts of his drawing, by the names that clips use.</summary>
internal static class BossJoints
{
    /// <summary>The figure, on its feet.</summary>
    public const string Whole = "whole";

    /// <summary>Inside the head, so that he can wince whatever else he does.</summary>
    public const string Flinch = "flinch";

    /// <summary>At the front of the tower's lowest floor; it carries the blow and its bang.</summary>
    public const string Reach = "reach";

    /// <summary>The attack area, one floor high.</summary>
    public const string Blow = "blow";

    /// <summary>Bangs while it is awake, if the blow meets something.</summary>
    public const string Impact = "impact";

    public const string Dust = "dust";
    public const string Crash = "crash";

    public const float FloorHeight = PlayerTower.BlockHeight;

    /// <summary>A blow covers so much of a floor, and leaves its neighbours alone.</summary>
    public const float PartOfFloor = 0.7f;
}
