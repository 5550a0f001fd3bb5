using Zorvel.Framework.Loading;

namespace Zorvel.Services.Effects;

/// <summary>Every effect of the game.</summary>
public sealed record EffectsConfig(IReadOnlyDictionary<EffectName, AddressableLoadContainerEffectPlayer> Effects);
