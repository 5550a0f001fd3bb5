using Zorvel.Config.Tables;

namespace Zorvel.Tests.Config.Tables;

/// <summary>Sheets by their numbers, and the order in which they were asked for.</summary>
internal sealed class SheetsInMemory(params (string SheetId, string Csv)[] sheets) : ISheetSource
{
    public List<string> Asked { get; } = [];

    public Task<Sheet> Read(ImportGoogleTableData address)
    {
        Asked.Add(address.SheetId);
        var (_, csv) = Array.Find(sheets, sheet => sheet.SheetId == address.SheetId);
        return csv is null ? throw new IOException($"No sheet {address.SheetId}") : Task.FromResult(new Sheet(csv));
    }
}
