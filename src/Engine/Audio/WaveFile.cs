using System.Runtime.InteropServices;
using System.Text;

namespace Engine;

/// <summary>Reads and writes sounds as WAV files: 16 bit, with the place where a loop goes on.</summary>
public static class WaveFile
{
    internal const int HeaderSize = 44;

    private const int LoopSize = 68;

    public static void Write(string path, Samples samples)
    {
        using var file = new BinaryWriter(File.Create(path));
        WriteHeader(file, samples.Channels, samples.Data.Length * 2, samples.LoopStart > 0 ? LoopSize : 0);
        file.Write(MemoryMarshal.AsBytes(samples.Data.AsSpan()));
        if (samples.LoopStart == 0)
            return;
        file.Write("smpl"u8);
        foreach (var value in (int[])[60, 0, 0, 1_000_000_000 / Samples.Rate, 60, 0, 0, 0, 1, 0, 0, 0, samples.LoopStart, samples.Length - 1, 0, 0])
            file.Write(value);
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

    /// <summary>Reads what <see cref="Write"/> wrote; anything else is an <see cref="InvalidDataException"/>.</summary>
    public static Samples Read(string path)
    {
        var bytes = File.ReadAllBytes(path);
        if (bytes.Length < HeaderSize || Encoding.ASCII.GetString(bytes, 36, 4) != "data")
            throw new InvalidDataException($"{path} is no sound of ours");
        int channels = BitConverter.ToInt16(bytes, 22), size = BitConverter.ToInt32(bytes, 40), end = HeaderSize + size;
        if (channels is not (1 or 2) || size <= 0 || size % (2 * channels) != 0 || end > bytes.Length)
            throw new InvalidDataException($"{path} is damaged");
        var data = MemoryMarshal.Cast<byte, short>(bytes.AsSpan(HeaderSize, size)).ToArray();
        return new(data, channels, bytes.Length == end + LoopSize ? BitConverter.ToInt32(bytes, end + 52) : 0);
    }
}
