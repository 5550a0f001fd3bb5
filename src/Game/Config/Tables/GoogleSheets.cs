namespace Zorvel.Config.Tables;

/// <summary>Downloads sheets from the spreadsheet service on which the designers try out new values.</summary>
public sealed class GoogleSheets(Network network, SpreadsheetConfig config) : ISheetSource
{
    public async Task<Sheet> Read(ImportGoogleTableData address)
    {
        var answer = await network.Get(GetSheetUrl(address));
        return answer.Error is { } error
            ? throw new HttpRequestException(string.IsNullOrWhiteSpace(answer.Text) ? error : $"{error}\n{answer.Text}")
            : new Sheet(answer.Text);
    }

    private string GetSheetUrl(ImportGoogleTableData address) =>
        config.Host != "" && config.Documents.GetValueOrDefault(address.DocumentId) is { Length: > 0 } document
            ? $"https://{config.Host}/spreadsheets/d/{document}/export?format=csv&gid={address.SheetId}"
            : throw new InvalidOperationException($"The build's settings do not say where the document {address.DocumentId} lies.");
}

/// <summary>Where the designers' documents lie.</summary>
public sealed class SpreadsheetConfig
{
    public static SpreadsheetConfig Instance => World.Current.Resources.Need<SpreadsheetConfig>("Builds/SpreadsheetConfig");

    /// <summary>The spreadsheet service's host name.</summary>
    public string Host { get; init; } = "";

    /// <summary>The service's identifier of each document in <see cref="SheetConst"/>.</summary>
    public Dictionary<string, string> Documents { get; init; } = [];
}
