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

    protected Task<Sheet> Read(string documentId, string sheetId) =>
        sheets.Read(new ImportGoogleTableData(documentId, sheetId));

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
