namespace Zorvel.Config;

/// <summary>The towers that the adaptive difficulty expects at each stage.</summary>
public sealed class StagesAdaptiveAtkConfig
{
    public List<StagesAdaptiveAtkData> StagesAdaptiveAtkData = [];
}
