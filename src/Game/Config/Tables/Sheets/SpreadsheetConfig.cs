namespace Zorvel.Config.Tables;

/// <summary>Where the designers' documents lie.</summary>
public sealed class SpreadsheetConfig
{
    public static SpreadsheetConfig Instance => World.Current.Resources.Need<SpreadsheetConfig>("Builds/SpreadsheetConfig");

    /// <summary>The spreadsheet service's host name.</summary>
    public string Host { get; init; } = "";

    /// <summary>The service's identifier of each document in <see cref="SheetConst"/>.</summary>
    public Dictionary<string, string> Documents { get; init; } = [];
}
