using Zorvel.Framework.Logging;

namespace Zorvel.Config.Tables;

/// <summary>Builds one configuration record from the sheets of a designers' document.</summary>
/// <param name="name">What the log calls the record, if it is told when it comes.</param>
public abstract class TableConverter<T>(ISheetSource sheets, string? name = null) where T : class
{
    protected ISheetSource Sheets => sheets;

    /// <summary>The record as one version of the tables has it; nothing for a table that was not chosen.</summary>
    public async Task<T?> GetConfig(int version) => version == ConfigTable.NotChosen ? null : await Make(version);

    protected abstract Task<T> Convert(int version);

    protected Task<Sheet> Read(string documentId, string file, string sheetId) =>
        sheets.Read(new ImportGoogleTableData(documentId, file, sheetId));

    /// <summary>A part of the record that has a converter of its own.</summary>
    protected static async Task<TPart> Part<TPart>(TableConverter<TPart> converter, int version) where TPart : class =>
        await converter.Make(version);

    private async Task<T> Make(int version)
    {
        var record = await Convert(version);
        if (name != null)
            Log.Config.Debug($"{name} from google (version {version})");
        return record;
    }
}

/// <summary>Builds a record from a single sheet.</summary>
public abstract class SheetConverter<T>(ISheetSource sheets, string? name, string documentId, string file, string sheetId)
    : TableConverter<T>(sheets, name) where T : class
{
    protected sealed override async Task<T> Convert(int version) => Convert(await Read(documentId, file, sheetId), version);

    protected abstract T Convert(Sheet sheet, int version);
}

/// <summary>Builds a record from a single sheet, whose rows each name one of its fields.</summary>
/// <param name="jsonFields">Fields whose cells hold JSON.</param>
public abstract class ParameterConverter<T>(
    ISheetSource sheets, string? name, string documentId, string file, string sheetId, params string[] jsonFields)
    : SheetConverter<T>(sheets, name, documentId, file, sheetId) where T : class, new()
{
    protected sealed override T Convert(Sheet sheet, int version) => sheet.Parameters(new T(), version, jsonFields);
}

/// <summary>Where the table converters get their sheets from.</summary>
public interface ISheetSource
{
    Task<Sheet> Read(ImportGoogleTableData address);
}

/// <summary>The address of one sheet.</summary>
/// <param name="DocumentId">One of <see cref="SheetConst"/>.</param>
/// <param name="File">The shipped table in the folder of that name.</param>
/// <param name="SheetId">Its number at the spreadsheet service.</param>
public sealed record ImportGoogleTableData(string DocumentId, string File, string SheetId);

/// <summary>
/// The designers' documents by what they hold. The same names are folders of the shipped tables;
/// settings give each the identifier it has at the spreadsheet service.
/// </summary>
public static class SheetConst
{
    public const string GAME_ID = "balance";
    public const string SHOP_ID = "shop";
    public const string FEATURES_ID = "meta";
    public const string BOSS_ID = "boss";
    public const string LEVEL_ID = "reward-level";
    public const string OFFERS_ID = "offers";
    public const string WEAPONS_GLOBAL_LEVELING_1_ID = "leveling-1";
    public const string WEAPONS_GLOBAL_LEVELING_2_ID = "leveling-2";
    public const string WEAPONS_GLOBAL_LEVELING_3_ID = "leveling-3";
    public const string WEAPONS_GLOBAL_LEVELING_4_ID = "leveling-4";
}
