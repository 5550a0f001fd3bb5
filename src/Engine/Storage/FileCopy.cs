using System.Text;

namespace Engine;

/// <summary>One of the two files of a <see cref="SparedFile"/>: a comment with the checksum, which readers of JSON skip, and the text.</summary>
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

internal enum CopyState
{
    Whole,
    Damaged,
    Unreadable,
    Absent,
}
