namespace Zorvel.Framework.Vexo;

/// <summary>As whom the game is known to the publisher: a setting of the build, never written into code.</summary>
public sealed record VexoKitApp
{
    public static VexoKitApp Instance => World.Current.Resources.Load<VexoKitApp>("Builds/VexoKitApp") ?? new();

    /// <summary>Seven small letters.</summary>
    public string AppKey { get; init; } = "";

    /// <summary>The address at which players find help.</summary>
    public string SupportPage { get; init; } = "";

    /// <summary>The address at which players read what is known about them.</summary>
    public string PrivacyPolicy { get; init; } = "";

    /// <summary>Where newer versions of the game are found.</summary>
    public string StorePage { get; init; } = "";

    /// <summary>Where players rate the game.</summary>
    public string ReviewPage { get; init; } = "";

    /// <summary>A page that answers while the publisher can be reached; without one the game plays as if it had no connection.</summary>
    public string RuntimeEndpoint { get; init; } = "";

    /// <summary>Any web server whose clock is right.</summary>
    public string TimeServer { get; init; } = "";

    /// <summary>Starts the publisher's kit, before the first scene.</summary>
    public static void Init() => VexoKit.init(new VexoKitConfig { appKey = Instance.AppKey });
}

/// <summary>With what the publisher's kit starts.</summary>
public sealed class VexoKitConfig
{
    public string appKey = "";
}
