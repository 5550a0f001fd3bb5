namespace Zorvel.Services.Icons;

/// <summary>How designs of one equipment kind are shown; pictures are drawings by name.</summary>
public sealed record DesignIcons(string Small, string Medium);
