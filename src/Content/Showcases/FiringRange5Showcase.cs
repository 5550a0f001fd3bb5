namespace Zorvel.Content.Showcases;

/// <summary>The same for weapons of evolution level 5.</summary>
public sealed class FiringRange5Showcase : FiringRangeShowcase
{
    protected override int Evolution => 5;
}
