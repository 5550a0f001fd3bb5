namespace Zorvel.Content.Showcases;

/// <summary>The same for weapons of evolution level 2.</summary>
public sealed class FiringRange2Showcase : FiringRangeShowcase
{
    protected override int Evolution => 2;
}
