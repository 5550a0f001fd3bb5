namespace Engine;

/// <summary>Writes a mix into a WAV file while it is made.</summary>
internal sealed class WaveRecorder : IDisposable
{
    private readonly BinaryWriter _file;

    public WaveRecorder(string path)
    {
        _file = new BinaryWriter(File.Create(path));
        WaveFile.WriteHeader(_file, channels: 2, bytes: 0);
    }

    public bool IsOpen { get; private set; } = true;

    public void Write(ReadOnlySpan<float> stereo)
    {
        foreach (var sample in stereo)
            _file.Write(Samples.Round(sample));
    }

    /// <summary>Only now the length is known.</summary>
    public void Dispose()
    {
        if (!IsOpen)
            return;
        IsOpen = false;
        var bytes = (int)_file.BaseStream.Length - WaveFile.HeaderSize;
        _file.Seek(0, SeekOrigin.Begin);
        WaveFile.WriteHeader(_file, channels: 2, bytes);
        _file.Dispose();
    }
}
