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
