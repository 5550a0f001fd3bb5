namespace Zorvel.Content.Showcases;

/// <summary>The same for weapons of evolution level 4.</summary>
public sealed class FiringRange4Showcase : FiringRangeShowcase
{
    protected override int Evolution => 4;
}
