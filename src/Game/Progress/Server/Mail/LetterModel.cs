/*
 * Holds a server letter in its JSON form, where the creation time needs a mapped name because
 * created_at differs from CreatedAt by more than case.
 */
using Newtonsoft.Json;
using Newtonsoft.Json.Linq;

namespace Zorvel.Progress.Server;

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
