using System.Reflection;
using Newtonsoft.Json;

namespace Zorvel.Config.Tables;

/// <summary>Reads sheets whose rows each name one field of a record and give its value.</summary>
public static class ParameterSheet
{
    private const string NameColumn = "PARAM_NAME";

    private static readonly Dictionary<Type, Func<string, object?>> Parsers = new()
    {
        [typeof(int)] = cell => cell.TryParseToInt(),
        [typeof(string)] = cell => cell,
        [typeof(bool)] = cell => cell.TryParseToBool(),
        [typeof(float)] = cell => cell.TryParseToFloat(),
        [typeof(long)] = cell => cell.TryParseToLong(),
        [typeof(TowerHealthDamageCalculationsType)] = cell => (TowerHealthDamageCalculationsType)cell.TryParseToInt(),
        [typeof(int[])] = cell => cell.TryParseToJson<int[]>(),
        [typeof(float[])] = cell => cell.TryParseToJson<float[]>(),
        [typeof(string[])] = cell => cell.TryParseToJson<string[]>(),
    };

    /// <summary>
    /// Fills the fields that the rows name; the first row without a name ends the table. Properties are left to the settings
    /// that the publisher delivers.
    /// </summary>
    /// <param name="jsonFields">Fields of other types, whose cells hold JSON.</param>
    public static T Parameters<T>(this Sheet sheet, T record, int version, params string[] jsonFields) where T : class =>
        sheet.Parameters(record, $"PARAM_VALUE_{version}", jsonFields);

    /// <inheritdoc cref="Parameters{T}(Sheet, T, int, string[])"/>
    public static T Parameters<T>(this Sheet sheet, T record, string valueColumn, params string[] jsonFields) where T : class
    {
        var missing = Fillable(typeof(T), jsonFields).ToHashSet();
        foreach (var (row, name) in sheet.Named(valueColumn))
        {
            missing.Remove(name);
            if (typeof(T).GetField(name) is not { } field)
                row.Tolerable(NameColumn, $"no parameter is called {name}");
            else if (ParserOf(field, jsonFields) is not { } parse)
                row.Fatal(NameColumn, $"{name} is no parameter");
            else if (row.Parse(valueColumn, parse!) is { } value)
                field.SetValue(record, value);
        }

        foreach (var name in missing)
            sheet.Flaws.Tolerable(sheet.LastLine, 1, $"the parameter {name} is missing");
        return record;
    }

    /// <summary>The rows up to the first one without a name.</summary>
    public static IEnumerable<(SheetRow Row, string Name)> Named(this Sheet sheet, string valueColumn) =>
        sheet.Rows
            .Select(row => (Row: row, Name: row.Text(NameColumn), Value: row.Text(valueColumn)))
            .TakeWhile(parameter => parameter.Name != "")
            .Select(parameter => (parameter.Row, parameter.Name));

    private static Func<string, object?>? ParserOf(FieldInfo field, string[] jsonFields) =>
        jsonFields.Contains(field.Name)
            ? cell => JsonConvert.DeserializeObject(cell, field.FieldType)
            : Parsers.GetValueOrDefault(field.FieldType);

    private static IEnumerable<string> Fillable(Type record, string[] jsonFields) =>
        record.GetFields()
            .Where(field => Parsers.ContainsKey(field.FieldType) || jsonFields.Contains(field.Name))
            .Select(field => field.Name);
}
