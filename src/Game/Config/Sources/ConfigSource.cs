/*
 * Serves configuration records by type and keeps each one after its first read. Read takes the
 * member's text from the delivered settings and lets Parse judge it; if Parse returns null,
 * Replace reports the member and parses the shipped text. Subclasses supply the delivered settings
 * and may override the reads and switches.
 */
using System.Diagnostics.CodeAnalysis;
using Newtonsoft.Json;
using Newtonsoft.Json.Linq;
using Zorvel.Framework.Logging;
using Zorvel.Framework.Startup;
using Zorvel.Framework.Vexo;

namespace Zorvel.Config.Sources;

/// <summary>
/// Reads each record once, from its text in the delivered settings. Where that is missing, empty or damaged, the shipped one
/// takes its place, and the player is told.
/// </summary>
public abstract class ConfigSource(World world, Func<VexoKitGameConfig> delivered) : IConfigService
{
    /// <summary>
    /// A null for a member is skipped, so the member keeps the default from its initialiser.
    /// </summary>
    private static readonly JsonSerializerSettings Reading = new() { NullValueHandling = NullValueHandling.Ignore };

    private readonly Dictionary<Type, object> _records = [];
    /// <summary>
    /// Loaded only when a delivered record fails for the first time, then kept for later failures.
    /// </summary>
    private readonly Lazy<VexoKitGameConfig> _shipped = new(() => VexoKitGameConfig.Shipped(world));

    public abstract bool DebugEnabled { get; }

    protected World World => world;

    public virtual bool IsOn(string key, int value) => value != 0;

    public virtual int Choice(string key, int value) => value;

    public virtual T Read<T>() where T : class, new()
    {
        if (_records.TryGetValue(typeof(T), out var known))
            return (T)known;
        var member = ConfigTable.Of<T>().Member;
        var record = Parse<T>(member, delivered()[member]) ?? Replace<T>(member);
        // Replacements are kept as well, so a damaged member is reported once per type, and later
        // callers get this same instance.
        _records.Add(typeof(T), record);
        return record;
    }

    private T Replace<T>(string member) where T : class, new()
    {
        Notices.Of(world).Add(Notices.SettingsDamaged, member);
        // If the shipped text fails too, a record with nothing but its defaults is the last
        // resort.
        return Parse<T>(member, _shipped.Value[member]) ?? new T();
    }

    /// <summary>
    /// Refuses blank texts, empty required lists and null rows: {"Data":[null]} is refused, while
    /// {"Data":null} passes the null check.
    /// </summary>
    private static T? Parse<T>(string member, string? text) where T : class
    {
        try
        {
            if (IsBlank(text) || JsonConvert.DeserializeObject<T>(text, Reading) is not { } record)
                Log.Config.Error($"The configuration {member} is missing.");
            else if (record is INeedsRows { HasRows: false } || HasNullAsRow(text))
                Log.Config.Error($"The configuration {member} lacks rows.");
            else
                return record;
        }
        catch (Exception error) when (error is JsonException or NotSupportedException)
        {
            Log.Config.Error($"The configuration {member} is damaged.", error);
        }
        return null;
    }

    /// <summary>Whoever walks through the rows would stumble over it.</summary>
    private static bool HasNullAsRow(string text) => text.Contains("null", StringComparison.Ordinal)
        && JObject.Parse(text).Descendants().Any(static token => token is { Type: JTokenType.Null, Parent: JArray });

    /// <summary>Also true for braces with nothing between them.</summary>
    private static bool IsBlank([NotNullWhen(false)] string? text) =>
        text == null || text.All(static letter => letter is '{' or '}' || char.IsWhiteSpace(letter));
}
