using System.Text;

namespace Engine;

/// <summary>One of the two files of a <see cref="SparedFile"/>: a comment with the checksum, which readers of JSON skip, and the text.</summary>
internal sealed class FileCopy(DataFolder folder, string name, Predicate<string> isWhole, HeldFiles held)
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

    /// <summary>In which it really lies.</summary>
    public string Folder => Path.GetDirectoryName(Target)!;

    /// <summary>The file itself, where its path is a link.</summary>
    private string Target => Links.Follow(_path);

    public void Read()
    {
        Text = null;
        try
        {
            var bytes = held.Try(() => File.ReadAllBytes(Target));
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
            var head = held.Try(ReadHead);
            return _knownHead == null || !head.AsSpan().SequenceEqual(_knownHead);
        }
        catch (Exception error) when (error is FileNotFoundException or DirectoryNotFoundException)
        {
            return false;
        }
        // A known file that another program still holds is probably the same, so the write fails and nothing is put aside.
        catch (Exception error) when (error is IOException or UnauthorizedAccessException && (_knownHead == null || !HeldFiles.IsHeld(error)))
        {
            return true;
        }
    }

    public static byte[] ContentOf(string text) => Encoding.UTF8.GetBytes(Sign(text));

    public void Prepare(byte[] content) => held.Try(() => folder.WriteDraft(Target, content));

    public void Publish(byte[] content)
    {
        KeepOld();
        held.Try(() => folder.PublishDraft(Target), replaces: true);
        (State, _knownHead) = (CopyState.Whole, content[..HeadLength]);
    }

    public override string ToString() => _path;

    private byte[] ReadHead()
    {
        using var file = File.OpenHandle(Target, share: FileShare.ReadWrite | FileShare.Delete);
        var head = new byte[HeadLength];
        return head[..RandomAccess.Read(file, head, 0)];
    }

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
        else if (State == CopyState.Damaged && File.Exists(Target))
            CopyTo(NewName("broken"));
    }

    private void CopyTo(string place)
    {
        try
        {
            held.Try(() => File.Copy(Target, place, overwrite: true));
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
        if (Directory.Exists(Target))
            Directory.Move(Target, place);
        else
            held.Try(() => File.Move(Target, place, overwrite: true));
    }

    private string NewName(string kind) => $"{Target}.{DateTime.UtcNow:yyyyMMddHHmmss}.{kind}";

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
