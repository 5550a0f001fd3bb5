namespace Zorvel.Config;

/// <summary>The coins given at each checkpoint of one level.</summary>
public sealed class GoldPerStage
{
    public int[] Golds = [];
}
