namespace Engine;

/// <summary>Draws its node and all below it as one unit.</summary>
public sealed class SortingGroup : Component, ISortingGroup
{
    public int Order { get; set; }

    public bool StandsAlone { get; set; }
}

/// <summary>
/// A component whose node and all below it are drawn as one unit. While it is disabled, they sort alone.
/// </summary>
public interface ISortingGroup
{
    /// <summary>Where the unit stands among the things around it.</summary>
    int Order { get; }

    /// <summary>The unit leaves the groups and clips above it and sorts among the outermost things, as a lifted canvas does.</summary>
    bool StandsAlone => false;

    /// <summary>Switched off, it shows nothing of what is below it, as a canvas does.</summary>
    bool HidesWhenOff => false;

    /// <summary>How much of the unit is to be seen, as one picture.</summary>
    float Alpha => 1;
}
