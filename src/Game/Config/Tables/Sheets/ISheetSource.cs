namespace Zorvel.Config.Tables;

/// <summary>Where the table converters get their sheets from.</summary>
public interface ISheetSource
{
    Task<Sheet> Read(ImportGoogleTableData address);
}
