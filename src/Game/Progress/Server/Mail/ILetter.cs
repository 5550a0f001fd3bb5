using Newtonsoft.Json.Linq;

namespace Zorvel.Progress.Server;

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
