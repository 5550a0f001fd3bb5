namespace Zorvel.Config.Overrides;

/// <summary>The developers' overrides as a text to hand on.</summary>
public sealed class PrefsConfig
{
    public List<PrefsIntData> IntData = [];
    public List<PrefsStringData> StringData = [];
}
