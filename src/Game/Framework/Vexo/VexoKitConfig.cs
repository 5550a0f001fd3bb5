namespace Zorvel.Framework.Vexo;

/// <summary>With what the publisher's kit starts.</summary>
public sealed class VexoKitConfig
{
    public string appKey = "";
}
