using Zorvel.Data;

namespace Zorvel.Meta.Migration;

/// <summary>What a player gets for the progress that he made before a feature existed.</summary>
/// <param name="DescriptionKey">Of the text of its letter.</param>
public sealed record Compensation(RewardData Rewards, string DescriptionKey);
