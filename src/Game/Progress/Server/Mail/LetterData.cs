using Newtonsoft.Json;
using Newtonsoft.Json.Linq;
using Zorvel.Data;

namespace Zorvel.Progress.Server;

/// <summary>One entry of the mail box.</summary>
public sealed class LetterData
{
    public string? Id;
    public bool Claimed;

    /// <summary>The content of a letter from the server.</summary>
    public ILetter? Letter;

    /// <summary>The content of a letter that the game wrote itself.</summary>
    public LetterCustom? LetterCustom;

    public CollectablesModel CollectablesModel = new();
}

/// <summary>The content of a letter that the game wrote itself.</summary>
public sealed class LetterCustom
{
    public string? Title;
    public string? Description;
    public DateTime CreatedAt;
    public RewardData? Rewards;
}

/// <summary>A letter from the publisher, as far as the game reads it.</summary>
public interface ILetter
{
    string Id { get; }

    string? Title { get; }

    string? Description { get; }

    /// <summary>In the shape of a <see cref="CollectablesModel"/>.</summary>
    JObject? Attachment { get; }

    DateTime CreatedAt { get; }

    bool Claimed { get; }
}

public sealed record LetterModel : ILetter
{
    public string Id { get; init; } = "";

    public string? Title { get; init; }

    public string? Description { get; init; }

    public JObject? Attachment { get; init; }

    [JsonProperty("created_at")]
    public DateTime CreatedAt { get; init; }

    public bool Claimed { get; init; }
}

/// <summary>Everything that a letter carries.</summary>
public sealed class CollectablesModel
{
    public CollectablesData[] CollectablesArray = [];
}

/// <summary>A number of one thing that a letter carries.</summary>
public sealed class CollectablesData
{
    public CollectableType Type;
    public long Count;
}
