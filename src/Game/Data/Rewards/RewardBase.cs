using Newtonsoft.Json;

namespace Zorvel.Data;

/// <summary>Anything the game hands out.</summary>
[JsonConverter(typeof(RewardBaseConverter))]
public abstract class RewardBase;
