using System.Text;

namespace Engine;

/// <summary>
/// A text that must not be lost. It is written twice, each time with a checksum, and what this run has not read it never
/// replaces.
/// </summary>
public sealed class SparedFile
{
    private readonly DataFolder _folder;
    private readonly FileCopy _first;
    private readonly FileCopy _spare;
    private bool _hasFoundText;

    /// <param name="isWhole">Judges a text of older versions, which wrote no checksum.</param>
    internal SparedFile(DataFolder folder, string name, Predicate<string> isWhole)
    {
        _folder = folder;
        _first = new FileCopy(folder, name, isWhole);
        _spare = new FileCopy(folder, Path.ChangeExtension(name, $".spare{Path.GetExtension(name)}"), isWhole);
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
        _folder.Sync();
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

internal enum CopyState
{
    Whole,
    Damaged,
    Unreadable,
    Absent,
}

/// <summary>One of the two files: a comment with the checksum, which readers of JSON skip, and the text.</summary>
internal sealed class FileCopy(DataFolder folder, string name, Predicate<string> isWhole)
{
    private const string Mark = "// checksum ";
    private const int HeadLength = 76;

    private readonly string _path = folder.PathTo(name);

    /// <summary>How the file begins that this run knows; the checksum makes it unlike all others.</summary>
    private byte[]? _knownHead;

    public CopyState State { get; private set; } = CopyState.Absent;

    public string? Text { get; private set; }

    /// <inheritdoc cref="SparedFile.SetAside"/>
    public string? SetAside { get; private set; }

    public void Read()
    {
        Text = null;
        try
        {
            var bytes = File.ReadAllBytes(_path);
            _knownHead = bytes[..Math.Min(HeadLength, bytes.Length)];
            var content = Encoding.UTF8.GetString(bytes).TrimStart('\uFEFF');
            Text = content.StartsWith(Mark, StringComparison.Ordinal) ? content[(content.IndexOf('\n') + 1)..] : content;
            State = (Text == content ? IsSound(content) : content == Sign(Text)) ? CopyState.Whole : CopyState.Damaged;
        }
        catch (Exception error) when (error is FileNotFoundException or DirectoryNotFoundException)
        {
            State = CopyState.Absent;
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            State = CopyState.Unreadable;
        }
    }

    /// <summary>There is a file that this run has neither read nor written.</summary>
    public bool IsUnread()
    {
        try
        {
            using var file = File.OpenHandle(_path, share: FileShare.ReadWrite | FileShare.Delete);
            var head = new byte[HeadLength];
            return _knownHead == null || !head.AsSpan(0, RandomAccess.Read(file, head, 0)).SequenceEqual(_knownHead);
        }
        catch (Exception error) when (error is FileNotFoundException or DirectoryNotFoundException)
        {
            return false;
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            return true;
        }
    }

    public static byte[] ContentOf(string text) => Encoding.UTF8.GetBytes(Sign(text));

    public void Prepare(byte[] content) => folder.WriteDraft(name, content);

    public void Publish(byte[] content)
    {
        KeepOld();
        folder.PublishDraft(name);
        (State, _knownHead) = (CopyState.Whole, content[..HeadLength]);
    }

    public override string ToString() => _path;

    /// <summary>What cannot be read, or not wholly, is put where nothing writes over it.</summary>
    private void KeepOld()
    {
        if (IsUnread())
        {
            var place = NewName("unread");
            MoveTo(place);
            // One that could not be read at the start was the player's own.
            if (State != CopyState.Unreadable)
                SetAside = place;
        }
        else if (State == CopyState.Damaged && File.Exists(_path))
            CopyTo(NewName("broken"));
    }

    private void CopyTo(string place)
    {
        try
        {
            File.Copy(_path, place, overwrite: true);
            State = CopyState.Absent;
        }
        catch (IOException)
        {
            // A full disk still lets it be renamed.
            MoveTo(place);
        }
    }

    private void MoveTo(string place)
    {
        if (Directory.Exists(_path))
            Directory.Move(_path, place);
        else
            File.Move(_path, place, overwrite: true);
    }

    private string NewName(string kind) => $"{_path}.{DateTime.UtcNow:yyyyMMddHHmmss}.{kind}";

    /// <summary>Neither an emptied sector nor a torn letter is left in it.</summary>
    private bool IsSound(string text) => !text.AsSpan().ContainsAny('\0', '\uFFFD') && isWhole(text);

    private static string Sign(string text) => $"{Mark}{Checksum.Of(text)}\n{text}";
}
