using Zorvel.Data;

namespace Zorvel.Config;

/// <summary>The experience that one source gives.</summary>
public sealed class ProfileLevelExpData
{
    public int ExpCount;
    public float BaseCoef;
    public PlaceType PlaceType;
}
