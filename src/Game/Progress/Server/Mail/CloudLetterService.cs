using Newtonsoft.Json;
using Zorvel.Config;
using Zorvel.Framework.Logging;

namespace Zorvel.Progress.Server;

/// <summary>The letters that the game's server holds for the player.</summary>
public sealed class CloudLetterService(
    World world, ISessionService sessionService, VexoGamesServices publisher, IConfigService configService,
    ICloudSaveService cloudSaveService)
{
    /// <summary>The letters that have paid, until the server lists them as claimed.</summary>
    private const string PaidKey = "PaidLetters";

    public event Action? OnDataUpdated;

    public bool HasUnclaimedLetters => Letters.Any(static letter => !letter.Claimed);

    public IReadOnlyList<LetterData> Letters { get; private set; } = [];

    private string[] Paid
    {
        get => [.. world.Storage.GetText(PaidKey).Split(' ', StringSplitOptions.RemoveEmptyEntries).Select(Uri.UnescapeDataString)];
        set => world.Storage.Set(PaidKey, string.Join(' ', value.Select(Uri.EscapeDataString)));
    }

    public async Task RetrieveLetters()
    {
        if (!configService.LetterEnabled || !sessionService.IsAvailable() || await List() is not { } letters)
            return;
        if (letters.Count == 0)
        {
            Log.CloudLetter.Info("There are no active letters available");
            return;
        }
        Log.CloudLetter.Info("Retrieved {0} letters", letters.Count);
        var offered = letters.Where(static letter => letter is { Claimed: false, Id.Length: > 0 }).ToLookup(letter => Paid.Contains(letter.Id));
        Paid = [.. Paid.Except(letters.Where(static letter => letter is { Claimed: true }).Select(static letter => letter.Id))];
        foreach (var letter in offered[true])
            TellClaimed(letter.Id).Forget();
        Letters = [.. offered[false].DistinctBy(static letter => letter.Id).OrderByDescending(static letter => letter.CreatedAt).Select(TryRead).OfType<LetterData>()];
        OnDataUpdated?.Invoke();
    }

    /// <summary>To be called in the frame in which the letter pays. It never comes again, whatever the server answers.</summary>
    public async Task ClaimLetter(LetterData letterData)
    {
        var id = letterData.Letter!.Id;
        letterData.Claimed = true;
        Paid = [.. Paid, id];
        OnDataUpdated?.Invoke();
        // Told earlier, the server would withhold a letter whose gifts died with the program or the device.
        await world.Storage.WaitUntilSaved();
        await cloudSaveService.SaveProgress();
        await TellClaimed(id);
    }

    /// <summary>None if the server could not be asked.</summary>
    private Task<IReadOnlyList<ILetter>?> List() => sessionService.TryCall(LogLevel.Warn, "List letters: ", publisher.FetchLettersAsync);

    private Task TellClaimed(string id) =>
        sessionService.TrySend("Claim letter: ", (client, session) => publisher.ClaimLetterAsync(client, session, id));

    /// <summary>None for a letter that carries nothing.</summary>
    private static LetterData? TryRead(ILetter letter)
    {
        try
        {
            var gifts = letter.Attachment?.ToObject<CollectablesModel>()?.CollectablesArray?.Where(static gift => gift is { Count: >= 0 }).ToArray();
            return gifts is { Length: > 0 } ? new LetterData { Letter = letter, CollectablesModel = new() { CollectablesArray = gifts } } : null;
        }
        catch (JsonException error)
        {
            Log.CloudLetter.Error("{0}", error.Message);
            return null;
        }
    }
}
