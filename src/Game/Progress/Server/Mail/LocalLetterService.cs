/*
 * Keeps the letters as one JSON array under a single storage key, with no copy in memory. Adding
 * or removing a letter reads the whole list, builds a new one and hands it to Write, which
 * replaces the stored text and then raises OnDataUpdated. ClearLetters deletes the key instead and
 * raises the same event.
 */
using Newtonsoft.Json;
using Newtonsoft.Json.Linq;
using Zorvel.Data;
using Zorvel.Framework.Logging;
using Zorvel.Progress.Local;

namespace Zorvel.Progress.Server;

/// <summary>The letters that the game itself wrote to the player.</summary>
public sealed class LocalLetterService(World world)
{
    public const string LETTER_KEY = "LocalLetters";

    public event Action? OnDataUpdated;

    /// <summary>
    /// Claiming removes a letter from the store, so whatever is still there counts as unclaimed.
    /// </summary>
    public bool HasUnclaimedLetters => Letters.Count > 0;

    /// <summary>
    /// Parsed from storage at each access, so a change to the returned list or its letters is not
    /// stored.
    /// </summary>
    public List<LetterData> Letters => Read(out _);

    public LetterData AddLetterReward(RewardData rewards, string header, string description) =>
        AddLetterReward(Guid.NewGuid().ToString(), rewards, header, description);

    public LetterData AddLetterReward(string id, RewardData rewards, string header, string description)
    {
        var letter = new LetterData
        {
            Id = id,
            LetterCustom = new() { Title = header, Description = description, Rewards = rewards, CreatedAt = world.Clock.Now },
            CollectablesModel = rewards.ToCollectableModel(),
        };
        Write([.. Letters, letter]);
        return letter;
    }

    public void ClaimLetter(LetterData letterData) => RemoveLetter(letterData.Id);

    public void RemoveLetter(string? id)
    {
        // An empty list causes no write and no event; an id that matches nothing still causes
        // both.
        if (Letters is { Count: > 0 } letters)
            Write(letters.FindAll(letter => letter.Id != id));
    }

    public void ClearLetters()
    {
        world.Storage.Delete(LETTER_KEY);
        OnDataUpdated?.Invoke();
    }

    private void Write(List<LetterData> letters)
    {
        // Has to come before Set, which overwrites the entries that could not be read.
        Read(out var isWhole);
        if (!isWhole)
            world.Storage.KeepCopy(LETTER_KEY);
        world.Storage.Set(LETTER_KEY, JsonConvert.SerializeObject(letters));
        OnDataUpdated?.Invoke();
    }

    /// <summary>A letter that cannot be read costs no other.</summary>
    private List<LetterData> Read(out bool isWhole)
    {
        var stored = TryRead(() => Json.Read<JArray>(world.Storage.GetText(LETTER_KEY)) ?? []);
        var reader = JsonSerializer.Create(SerializationSettings.Reading);
        List<LetterData> letters = [.. (stored ?? []).Select(letter => TryRead(() => letter.ToObject<LetterData>(reader))).OfType<LetterData>()];
        // With three stored entries and two readable, 2 == 3 is false. If the array itself cannot
        // be parsed, the comparison is 0 == null, which is false too.
        isWhole = letters.Count == stored?.Count;
        return letters;
    }

    private static T? TryRead<T>(Func<T?> read) where T : class
    {
        try
        {
            return read();
        }
        catch (Exception error) when (error is JsonException or NotSupportedException or InvalidCastException)
        {
            Log.LocalLetter.Error(error.Message);
            return null;
        }
    }
}
