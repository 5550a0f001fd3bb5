using System.Runtime.InteropServices;
using Microsoft.Win32.SafeHandles;

namespace Engine;

/// <summary>A long sound that stays on the disk and is read while it plays. The file closes when nobody remembers the sound any more.</summary>
/// <param name="Start">Where in the file its first sample lies.</param>
internal sealed record StoredSamples(SafeFileHandle File, long Start, int Count, int Channels, int LoopStart) : Samples([], Channels, LoopStart)
{
    public override int Length => Count;

    public Samples ToMemory()
    {
        var data = new short[Count * Channels];
        Read(0, data);
        return new Samples(data, Channels, LoopStart);
    }

    /// <summary>Silence if the disk has gone.</summary>
    public override ReadOnlySpan<short> Read(int first, Span<short> room)
    {
        var bytes = MemoryMarshal.AsBytes(room);
        var count = 0;
        try
        {
            count = RandomAccess.Read(File, bytes, Start + (long)first * Channels * sizeof(short));
        }
        catch (IOException)
        {
        }
        bytes[count..].Clear();
        return room;
    }
}
