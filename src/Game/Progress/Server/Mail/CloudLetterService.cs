using Newtonsoft.Json;
using Zorvel.Config;
using Zorvel.Framework.Logging;
using Zorvel.Progress.Local;

namespace Zorvel.Progress.Server;

/// <summary>The letters that the game's server holds for the player.</summary>
public sealed class CloudLetterService(
    World world, ISessionService sessionService, VexoGamesServices publisher, IConfigService configService,
    ICloudSaveService cloudSaveService, IShopProgress shopProgress, DisplacedGoods displacedGoods)
{
    public event Action? OnDataUpdated;

    public bool HasUnclaimedLetters => Letters.Any(static letter => !letter.Claimed);

    public IReadOnlyList<LetterData> Letters { get; private set; } = [];

    /// <summary>It lies beside the gifts: whichever copy of the save wins, a letter has paid into it or pays again.</summary>
    private List<string> Granted => shopProgress.Model.GrantedLetters!;

    public async Task RetrieveLetters()
    {
        if (!configService.LetterEnabled || !sessionService.IsAvailable() || await List() is not { } letters)
            return;
        CountOldOnes(letters);
        if (letters.Count == 0)
        {
            Log.CloudLetter.Info("There are no active letters available");
            return;
        }
        Log.CloudLetter.Info("Retrieved {0} letters", letters.Count);
        var missing = displacedGoods.MissingLetters();
        var offered = letters.Where(letter => letter is { Id.Length: > 0 } && (!letter.Claimed || missing.Contains(letter.Id))).ToLookup(letter => Granted.Contains(letter.Id));
        if (offered[true].Any())
            TellClaimed([.. offered[true].Select(static letter => letter.Id)]).Forget();
        Letters = [.. offered[false].DistinctBy(static letter => letter.Id).OrderByDescending(static letter => letter.CreatedAt).Select(TryRead).OfType<LetterData>()];
        OnDataUpdated?.Invoke();
    }

    /// <summary>To be called in the frame in which the letter pays. It never comes again as long as the save holds its gifts.</summary>
    public async Task ClaimLetter(LetterData letterData)
    {
        var id = letterData.Letter!.Id;
        letterData.Claimed = true;
        Granted.Add(id);
        shopProgress.SaveData(true);
        OnDataUpdated?.Invoke();
        await TellClaimed(id);
    }

    /// <summary>Earlier versions forgot a letter once it was listed as claimed. Whatever is listed so now has paid into their saves.</summary>
    private void CountOldOnes(IReadOnlyList<ILetter> letters)
    {
        const string oldestKey = "PaidLetters";
        var shop = shopProgress.Model;
        if (shop.GrantedLetters != null)
            return;
        var oldest = world.Storage.GetText(oldestKey).Split(' ', StringSplitOptions.RemoveEmptyEntries).Select(Uri.UnescapeDataString);
        shop.GrantedLetters = [.. letters.Where(static letter => letter.Claimed).Select(static letter => letter.Id).Union(shop.PaidLetters).Union(oldest)];
        shopProgress.SaveData(true);
        world.Storage.Delete(oldestKey);
    }

    /// <summary>None if the server could not be asked.</summary>
    private Task<IReadOnlyList<ILetter>?> List() => sessionService.TryCall(LogLevel.Warn, "List letters: ", publisher.FetchLettersAsync);

    /// <summary>Told earlier, the server would withhold a letter whose gifts died with the program or gave way to the cloud's copy.</summary>
    private async Task TellClaimed(params string[] ids)
    {
        await world.Storage.WaitUntilSaved();
        if (configService.StorageEnabled && !await cloudSaveService.SaveProgress())
            return;
        foreach (var id in ids)
            await sessionService.TrySend("Claim letter: ", (client, session) => publisher.ClaimLetterAsync(client, session, id));
    }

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
