namespace Zorvel.Services.Effects;

/// <summary>The template of every effect.</summary>
public sealed record EffectsConfig(IReadOnlyDictionary<EffectName, AssetReference<Template>> Effects);
