namespace Zorvel.Config;

/// <summary>How strong each weapon kind counts in a build.</summary>
public sealed class BuildAdaptiveAtkConfig
{
    public List<BuildAdaptiveAtkData> AtkData = [];
}
