namespace Zorvel.Content.Showcases;

/// <summary>The same for weapons of evolution level 3.</summary>
public sealed class FiringRange3Showcase : FiringRangeShowcase
{
    protected override int Evolution => 3;
}
