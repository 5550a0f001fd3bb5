using Newtonsoft.Json;

namespace Zorvel.Services.Rewards;

/// <summary>Anything the game hands out.</summary>
[JsonConverter(typeof(RewardBaseConverter))]
public abstract class RewardBase;
