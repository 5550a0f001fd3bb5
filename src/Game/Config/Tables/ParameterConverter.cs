namespace Zorvel.Config.Tables;

/// <summary>Reads a record from a single sheet, whose rows each name one of its fields.</summary>
/// <param name="name">What the log calls the record, if it is told when it comes.</param>
/// <param name="documentId">One of <see cref="SheetConst"/>.</param>
/// <param name="sheetId">The sheet's number in it.</param>
/// <param name="jsonFields">Fields whose cells hold JSON.</param>
public sealed class ParameterConverter<T>(ISheetSource sheets, string? name, string documentId, string sheetId, params string[] jsonFields)
    : TableConverter<T>(sheets, name) where T : class, new()
{
    protected override async Task<T> Convert(int version) =>
        (await Read(documentId, sheetId)).Parameters(new T(), version, jsonFields);
}
