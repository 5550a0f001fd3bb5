using System.Security.Cryptography;
using System.Text;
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
            if (written["value"] is not JValue { Value: string value } || ServerRequest.AsObject(value) == null)
                throw Refusal.Invalid("Value must be a JSON object.");
            CheckVersion(account, written);
        }
        foreach (var written in objects)
            account.Objects[PlaceOf(written)] = (string)written["value"]!;
        return new { acks = objects.ConvertAll(written => Describe(account, written, withValue: false)) };
    }

    public static object Read(Account account, JObject body) => new
    {
        objects = List(body, "object_ids")
            .Where(id => (string?)id["user_id"] == account.Id && account.Objects.ContainsKey(PlaceOf(id)))
            .Select(id => Describe(account, id, withValue: true)).ToList(),
    };

    public static object Delete(Account account, JObject body)
    {
        var ids = List(body, "object_ids");
        ids.ForEach(id => CheckVersion(account, id));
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
        if ((string?)id["version"] is { Length: > 0 } wanted && wanted != stored)
            throw Refusal.Invalid("Storage write rejected - version check failed.");
    }

    private static string VersionOf(string value) => Convert.ToHexStringLower(SHA256.HashData(Encoding.UTF8.GetBytes(value)))[..32];

    private static object Describe(Account account, JObject id, bool withValue)
    {
        var value = account.Objects[PlaceOf(id)];
        return new { collection = id["collection"], key = id["key"], user_id = account.Id, version = VersionOf(value), value = withValue ? value : null };
    }
}
