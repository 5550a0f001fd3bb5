using Zorvel.Data;

namespace Zorvel.Progress.Server;

/// <summary>The content of a letter that the game wrote itself.</summary>
public sealed class LetterCustom
{
    public string? Title;
    public string? Description;
    public DateTime CreatedAt;
    public RewardData? Rewards;
}
