namespace Zorvel.Config.Tables;

/// <summary>The address of one sheet: a document of <see cref="SheetConst"/> and the sheet's number in it.</summary>
public sealed record ImportGoogleTableData(string DocumentId, string SheetId);
