using System.Runtime.InteropServices;

namespace Engine;

/// <summary>Reads and writes sounds as WAV files: 16 bit, with the place where a loop goes on.</summary>
public static class WaveFile
{
    internal const int HeaderSize = 44;

    private const int LoopSize = 68;

    public static byte[] BytesOf(Samples samples)
    {
        var bytes = new byte[HeaderSize + samples.Data.Length * 2 + (samples.LoopStart > 0 ? LoopSize : 0)];
        using var file = new BinaryWriter(new MemoryStream(bytes));
        WriteHeader(file, samples.Channels, samples.Data.Length * 2, samples.LoopStart > 0 ? LoopSize : 0);
        file.Write(MemoryMarshal.AsBytes(samples.Data.AsSpan()));
        if (samples.LoopStart == 0)
            return bytes;
        file.Write("smpl"u8);
        foreach (var value in (int[])[60, 0, 0, 1_000_000_000 / Samples.Rate, 60, 0, 0, 0, 1, 0, 0, 0, samples.LoopStart, samples.Length - 1, 0, 0])
            file.Write(value);
        return bytes;
    }

    internal static void WriteHeader(BinaryWriter file, int channels, int bytes, int more = 0)
    {
        file.Write("RIFF"u8);
        file.Write(HeaderSize - 8 + bytes + more);
        file.Write("WAVEfmt "u8);
        file.Write(16);
        file.Write((short)1);
        file.Write((short)channels);
        file.Write(Samples.Rate);
        file.Write(Samples.Rate * channels * 2);
        file.Write((short)(channels * 2));
        file.Write((short)16);
        file.Write("data"u8);
        file.Write(bytes);
    }

    public static Samples Read(string path) => Read(File.ReadAllBytes(path));

    /// <summary>Reads what was written here; anything else is an <see cref="InvalidDataException"/>.</summary>
    public static Samples Read(ReadOnlySpan<byte> bytes)
    {
        if (bytes.Length < HeaderSize || !bytes[36..].StartsWith("data"u8))
            throw new InvalidDataException("This is no sound of ours.");
        int channels = BitConverter.ToInt16(bytes[22..]), size = BitConverter.ToInt32(bytes[40..]), end = HeaderSize + size;
        if (channels is not (1 or 2) || size <= 0 || size % (2 * channels) != 0 || end > bytes.Length)
            throw new InvalidDataException("The sound is damaged.");
        var data = MemoryMarshal.Cast<byte, short>(bytes.Slice(HeaderSize, size)).ToArray();
        return new(data, channels, bytes.Length == end + LoopSize ? BitConverter.ToInt32(bytes[(end + 52)..]) : 0);
    }
}
