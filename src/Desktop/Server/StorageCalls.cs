using Newtonsoft.Json.Linq;

namespace Zorvel.Desktop.Server;

/// <summary>An account's stored objects; nobody sees another's. A call does all that it asks or nothing.</summary>
internal static class StorageCalls
{
    public static object Write(Account account, JObject body)
    {
        var objects = List(body, "objects");
        foreach (var written in objects)
        {
            CheckPermission("Read", written["permission_read"], highest: 2);
            CheckPermission("Write", written["permission_write"], highest: 1);
            if (written["value"] is not JValue { Value: string value } || ServerRequest.AsObject(value) == null)
                throw Refusal.Invalid("Value must be a JSON object.");
            CheckVersion(account, written);
        }
        foreach (var written in objects)
            account.Objects[PlaceOf(written)] = (string)written["value"]!;
        return new { acks = objects.ConvertAll(written => Describe(account, written, withValue: false)) };
    }

    public static object Read(Account account, JObject body)
    {
        var ids = List(body, "object_ids").ConvertAll(static id => (Id: id, Place: PlaceOf(id), User: UserOf(id)));
        return new
        {
            objects = ids.Where(asked => asked.User == account.Id && account.Objects.ContainsKey(asked.Place))
                .Select(asked => Describe(account, asked.Id, withValue: true)).ToList(),
        };
    }

    public static object Delete(Account account, JObject body)
    {
        var ids = List(body, "object_ids");
        if (!ids.TrueForAll(id => account.Objects.TryGetValue(PlaceOf(id), out var value) && IsVersion(id, VersionOf(value))))
            throw Refusal.Invalid("Storage delete rejected - not found, version check failed, or permission denied.");
        ids.ForEach(id => account.Objects.Remove(PlaceOf(id)));
        return new { };
    }

    private static List<JObject> List(JObject body, string name) => [.. body[name]?.Children<JObject>().AsEnumerable() ?? []];

    private static string PlaceOf(JObject id) => ((string?)id["collection"], (string?)id["key"]) is ({ Length: > 0 } collection, { Length: > 0 } key)
        ? $"{collection}/{key}"
        : throw Refusal.Invalid("Invalid collection or key value supplied. They must be set.");

    /// <summary>A star stands for an object that does not exist yet.</summary>
    private static void CheckVersion(Account account, JObject id)
    {
        var stored = account.Objects.TryGetValue(PlaceOf(id), out var value) ? VersionOf(value) : "*";
        if (!IsVersion(id, stored))
            throw Refusal.Invalid("Storage write rejected - version check failed.");
    }

    private static bool IsVersion(JObject id, string stored) => (string?)id["version"] is not { Length: > 0 } wanted || wanted == stored;

    private static void CheckPermission(string kind, JToken? given, int highest)
    {
        if (given?.Type is not (null or JTokenType.Null) && (given.Type != JTokenType.Integer || (long)given < 0 || (long)given > highest))
            throw Refusal.Invalid($"Invalid {kind} permission supplied.");
    }

    /// <summary>None for what belongs to nobody.</summary>
    private static string? UserOf(JObject id) => (string?)id["user_id"] switch
    {
        null or "" => null,
        var user => Guid.TryParse(user, out _) ? user : throw Refusal.Invalid("Invalid user ID supplied. It must be a valid UUID."),
    };

    private static string VersionOf(string value) => Checksum.Of(value)[..32];

    private static object Describe(Account account, JObject id, bool withValue)
    {
        var value = account.Objects[PlaceOf(id)];
        return new { collection = id["collection"], key = id["key"], user_id = account.Id, version = VersionOf(value), value = withValue ? value : null };
    }
}
