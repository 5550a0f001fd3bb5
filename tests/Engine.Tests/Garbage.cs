namespace Engine.Tests;

/// <summary>Measures what work leaves to the garbage collector.</summary>
internal static class Garbage
{
    private const int Tries = 5;

    /// <summary>
    /// The fewest bytes of several tries. Work that allocates does so each time; now and then the collector, busy for
    /// another thread, counts some bytes too many here.
    /// </summary>
    public static long Of(Action work) => Enumerable.Range(0, Tries).Min(_ =>
    {
        var before = GC.GetAllocatedBytesForCurrentThread();
        work();
        return GC.GetAllocatedBytesForCurrentThread() - before;
    });
}
