using Newtonsoft.Json;
using Newtonsoft.Json.Converters;
using Zorvel.Data;

namespace Zorvel.Services.Analytics.Contexts;

/// <summary>The player's tower. The order of the members is that of the text which analytics reads.</summary>
public sealed record BattleContextDefinition(IReadOnlyList<Block> Blocks, int EnergyLevel, float Difficulty);

/// <summary>One block and its weapon; all numbers count from 1, those of a missing weapon are 0.</summary>
public sealed record Block(
    int BlockLevel,
    [property: JsonConverter(typeof(StringEnumConverter))] WeaponType Weapon,
    int WeaponEvolution,
    int WeaponStage);
