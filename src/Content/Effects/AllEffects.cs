/*
 * Collects effects by reflection, so that a new one needs no registration: a public static method
 * in a class of this namespace marked as a catalog is enough. Such a method must take a World,
 * return a Node and bear a name found in EffectName, once among all catalogs; otherwise filling
 * ByName throws. Helpers in catalogs therefore stay private.
 */
using System.Reflection;
using Zorvel.Framework;
using Zorvel.Services.Effects;

namespace Zorvel.Content.Effects;

/// <summary>All functions of this folder's catalogs.</summary>
public static class AllEffects
{
    /// <summary>The game asks for each by the name of its function.</summary>
    public static IReadOnlyDictionary<EffectName, Func<World, Node>> ByName { get; } = (
        from type in typeof(AllEffects).Assembly.GetTypes()
        where type.Namespace == typeof(AllEffects).Namespace && type.IsDefined(typeof(CatalogAttribute))
        from effect in type.GetMethods(BindingFlags.Public | BindingFlags.Static | BindingFlags.DeclaredOnly)
        select effect).ToDictionary(static effect => Enum.Parse<EffectName>(effect.Name), static effect => effect.CreateDelegate<Func<World, Node>>());

    /// <summary>What they are made of.</summary>
    public static IReadOnlyList<string> Drawings { get; } =
    [
        .. DrawingLibrary.NamesIn(typeof(AllEffects).Assembly).Where(static name => name.StartsWith("effects/", StringComparison.Ordinal)),
        "ui/icon-ticket", "boosters/acid-pool", "boosters/acid-bubble",
    ];

    /// <summary>
    /// Built anew with new players at each reading, whereas ByName is filled once.
    /// </summary>
    public static EffectsConfig Config => new(ByName.ToDictionary(
        effect => effect.Key, effect => new AddressableLoadContainerEffectPlayer(AssetReference.To(effect.Value))));
}
