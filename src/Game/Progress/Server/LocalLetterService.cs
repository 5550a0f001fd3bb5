using Newtonsoft.Json;
using Zorvel.Data;
using Zorvel.Framework.Logging;
using Zorvel.Progress.Local;

namespace Zorvel.Progress.Server;

public sealed class LocalLetterService(World world) : ILocalLetterService
{
    public const string LETTER_KEY = "LocalLetters";

    public event Action? OnDataUpdated;

    public bool HasUnclaimedLetters => Letters.Count > 0;

    public List<LetterData> Letters => Read() ?? [];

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
        Write([.. Read() ?? SetAside(), letter]);
        return letter;
    }

    public void ClaimLetter(LetterData letterData) => RemoveLetter(letterData.Id);

    public void RemoveLetter(string? id)
    {
        if (Read() is { Count: > 0 } letters)
            Write(letters.FindAll(letter => letter.Id != id));
    }

    public void ClearLetters()
    {
        world.Storage.Delete(LETTER_KEY);
        OnDataUpdated?.Invoke();
    }

    private void Write(List<LetterData> letters)
    {
        world.Storage.Set(LETTER_KEY, JsonConvert.SerializeObject(letters));
        OnDataUpdated?.Invoke();
    }

    /// <summary>None when the stored letters cannot be read.</summary>
    private List<LetterData>? Read()
    {
        try
        {
            return JsonConvert.DeserializeObject<List<LetterData>>(world.Storage.GetText(LETTER_KEY)) ?? [];
        }
        catch (JsonException error)
        {
            Log.LocalLetter.Error(error.Message);
            return null;
        }
    }

    /// <summary>Unreadable letters are kept beside the new ones.</summary>
    private List<LetterData> SetAside()
    {
        world.Storage.SetAside(LETTER_KEY);
        return [];
    }
}
