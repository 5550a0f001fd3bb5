using System.Collections;
using System.Runtime.CompilerServices;
using Newtonsoft.Json.Linq;
using Newtonsoft.Json.Serialization;

namespace Zorvel.Progress.Local;

/// <summary>
/// What a newer version of the game has stored and this one does not know. It stays with the record or list that had it, and is
/// written back with them.
/// </summary>
public sealed class Leftovers : DefaultContractResolver
{
    private readonly ConditionalWeakTable<object, Dictionary<string, Member>> _members = [];
    private readonly ConditionalWeakTable<object, List<Entry>> _entries = [];

    private Leftovers()
    {
    }

    public static Leftovers Keeper { get; } = new();

    /// <param name="part">A member or an entry of what was stored for this record or list.</param>
    public void Keep(object holder, JToken part)
    {
        if (part.Parent is JProperty member)
            Keep(holder, member.Name, part);
        else
            _entries.GetOrCreateValue(holder).Add(new(part, part.BeforeSelf().Count()));
    }

    /// <summary>Writes this in the member's place until the game changes the value that it has now.</summary>
    public void Keep(object record, string name, JToken stored)
    {
        var known = ((JsonObjectContract)ResolveContract(record.GetType())).Properties.GetClosestMatchProperty(name);
        _members.GetOrCreateValue(record)[known?.PropertyName ?? name] = new(stored, known == null ? null : ValueOf(known, record));
    }

    protected override JsonObjectContract CreateObjectContract(Type objectType)
    {
        var contract = base.CreateObjectContract(objectType);
        var lists = contract.Properties.Where(static property => property.PropertyType!.IsAssignableTo(typeof(IList))).ToList();
        contract.ExtensionDataValueType = typeof(JToken);
        contract.ExtensionDataSetter = (record, name, value) => Keep(record, name, (JToken)value!);
        // Most records have none, and a save may hold a thousand.
        contract.ExtensionDataGetter = record =>
            _members.TryGetValue(record, out _) || (lists.Count > 0 && lists.Exists(list => Instead(list, record) != null)) ? PartsOf(record, contract) : null;
        foreach (var property in contract.Properties)
        {
            var isWanted = property.ShouldSerialize;
            property.ShouldSerialize = record => Instead(property, record) == null && isWanted?.Invoke(record) != false;
        }
        return contract;
    }

    private static JToken ValueOf(JsonProperty property, object record) =>
        property.ValueProvider!.GetValue(record) is { } value ? JToken.FromObject(value) : JValue.CreateNull();

    private IEnumerable<KeyValuePair<object, object>> PartsOf(object record, JsonObjectContract contract)
    {
        foreach (var property in contract.Properties)
        {
            if (Instead(property, record) is { } part)
                yield return new(property.PropertyName!, part);
        }
        foreach (var (name, member) in _members.GetOrCreateValue(record))
        {
            if (member.Known == null)
                yield return new(name, member.Stored);
        }
    }

    /// <summary>What is to be written in place of a member; none for what this version has read whole, or the game has changed.</summary>
    private object? Instead(JsonProperty property, object record)
    {
        if (_members.TryGetValue(record, out var members) && members.TryGetValue(property.PropertyName!, out var member) && JToken.DeepEquals(member.Known, ValueOf(property, record)))
            return member.Stored;
        return property.PropertyType!.IsAssignableTo(typeof(IList)) && property.ValueProvider!.GetValue(record) is IList list && _entries.TryGetValue(list, out var entries)
            ? Together(list, entries)
            : null;
    }

    private static List<object> Together(IList known, List<Entry> entries)
    {
        List<object> all = [.. known.Cast<object>()];
        foreach (var (stored, place) in entries)
            all.Insert(Math.Min(place, all.Count), stored);
        return all;
    }

    /// <param name="Known">What this version made of it; none for a member that it does not have.</param>
    private sealed record Member(JToken Stored, JToken? Known);

    /// <param name="Place">In some lists it has a meaning.</param>
    private sealed record Entry(JToken Stored, int Place);
}
