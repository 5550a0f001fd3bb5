namespace Zorvel.Config.Tables;

/// <summary>Downloads sheets from the spreadsheet service on which the designers try out new values.</summary>
/// <param name="host">The spreadsheet service's host name.</param>
/// <param name="documents">The service's identifier of each document in <see cref="SheetConst"/>.</param>
public sealed class GoogleSheets(Network network, string host, IReadOnlyDictionary<string, string> documents) : ISheetSource
{
    private const string GOOGLE_SHEETS_URL_FORMAT = "https://{0}/spreadsheets/d/{1}/export?format=csv&gid={2}";

    public async Task<Sheet> Read(ImportGoogleTableData address)
    {
        var answer = await network.Get(GetSheetUrl(address));
        return answer.Error is { } error
            ? throw new HttpRequestException(string.IsNullOrWhiteSpace(answer.Text) ? error : $"{error}\n{answer.Text}")
            : new Sheet(answer.Text);
    }

    private string GetSheetUrl(ImportGoogleTableData address) =>
        string.Format(
            GOOGLE_SHEETS_URL_FORMAT,
            host,
            documents.GetValueOrDefault(address.DocumentId, ""),
            address.SheetId);
}
