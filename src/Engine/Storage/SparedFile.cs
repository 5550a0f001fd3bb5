namespace Engine;

/// <summary>
/// A text that must not be lost. It is written twice, each time with a checksum, and what this run has not read it never
/// replaces.
/// </summary>
public sealed class SparedFile
{
    private readonly DataFolder _folder;
    private readonly HeldFiles _held = new();
    private readonly FileCopy _first;
    private readonly FileCopy _spare;
    private bool _hasFoundText;

    /// <param name="isWhole">Judges a text of older versions, which wrote no checksum.</param>
    internal SparedFile(DataFolder folder, string name, Predicate<string> isWhole)
    {
        _folder = folder;
        _first = new FileCopy(folder, name, isWhole, _held);
        _spare = new FileCopy(folder, Path.ChangeExtension(name, $".spare{Path.GetExtension(name)}"), isWhole, _held);
    }

    /// <summary>That of the better copy; none where neither is whole.</summary>
    public string? Text => WholeText(_first) ?? WholeText(_spare);

    /// <summary>What the two hold, damaged or not.</summary>
    internal IEnumerable<string> Remains => new[] { _first.Text, _spare.Text }.OfType<string>();

    internal string? SpareText => _spare.Text;

    /// <summary>Where the last text lies now that another program put in place of this run's.</summary>
    internal string? SetAside => _first.SetAside ?? _spare.SetAside;

    public FileCondition Read()
    {
        _held.Renew();
        _first.Read();
        _spare.Read();
        _hasFoundText = Text != null;
        return (_first.State, _spare.State) switch
        {
            (CopyState.Whole, _) => FileCondition.Whole,
            (_, CopyState.Whole) => FileCondition.WentBack,
            (CopyState.Absent, CopyState.Absent) => FileCondition.Absent,
            (CopyState.Unreadable, _) or (_, CopyState.Unreadable) => FileCondition.Unreadable,
            _ => FileCondition.Damaged,
        };
    }

    /// <summary>When it ends without an error, the text outlives a power cut.</summary>
    /// <exception cref="UnreadFileException">It would take the place of the only text there is.</exception>
    public void Write(string text)
    {
        _held.Renew();
        try
        {
            WriteBoth(text);
        }
        catch (IOException error) when (IsForLackOfRoom(error))
        {
            if (!_folder.MakeRoom())
                throw;
            WriteBoth(text);
        }
    }

    private void WriteBoth(string text)
    {
        // A file that comes to light after the game began without one is the player's, and the game's is not.
        if (!_hasFoundText && (_first.IsUnread() || _spare.IsUnread()))
            throw new UnreadFileException($"{_first} has not been read by this run, so nothing takes its place.");
        var content = FileCopy.ContentOf(text);
        _first.Prepare(content);
        _spare.Prepare(content);
        _first.Publish(content);
        _spare.Publish(content);
        foreach (var folder in new[] { _first.Folder, _spare.Folder }.Distinct())
            _folder.Sync(folder);
    }

    /// <summary>The disk or the player's share of it is full, as Linux, macOS and Windows number it.</summary>
    private static bool IsForLackOfRoom(IOException error) =>
        (error.HResult & 0xFFFF) is var number && (OperatingSystem.IsWindows() ? number is 112 or 1295 : number is 28 or 69 or 122);

    private static string? WholeText(FileCopy copy) => copy.State == CopyState.Whole ? copy.Text : null;
}

/// <summary>How a <see cref="SparedFile"/> was found.</summary>
public enum FileCondition
{
    Absent,
    Whole,

    /// <summary>Only the spare is whole, and takes its place.</summary>
    WentBack,

    /// <summary>There are files, and none is whole.</summary>
    Damaged,

    /// <summary>The text may well be whole, but the disk does not give it out now.</summary>
    Unreadable,
}

/// <summary>A file that might hold the player's only good save stays as it is.</summary>
public sealed class UnreadFileException(string message) : IOException(message);
