namespace Engine;

/// <summary>Draws its node and all below it as one unit.</summary>
public sealed class SortingGroup : Component, ISortingGroup
{
    public int Order { get; set; }

    public bool StandsAlone { get; set; }
}
