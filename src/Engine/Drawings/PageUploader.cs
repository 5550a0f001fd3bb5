using System.Diagnostics;

namespace Engine;

/// <summary>Brings painted pages to the graphics card in bands, for a part of each frame only, so that the picture goes on meanwhile.</summary>
internal sealed class PageUploader(World world)
{
    private const int RowsOfBand = 128;

    private static readonly TimeSpan ShareOfFrame = TimeSpan.FromMilliseconds(6);

    private long _frame = -1;
    private long _began;

    public async Task<Texture[]> Upload(IReadOnlyList<Pixels> pages)
    {
        var textures = new Texture[pages.Count];
        foreach (var (index, page) in pages.Index())
        {
            await Turn();
            textures[index] = new Texture(page.Width, page.Height) { Cover = page.Cover };
            for (var top = 0; top < page.Height; top += RowsOfBand)
            {
                await Turn();
                textures[index].UpdateRows(page, top, Math.Min(RowsOfBand, page.Height - top));
            }
        }
        return textures;
    }

    /// <summary>The loads of a scripted game end in the same frame on every machine, and nobody waits for the first picture in vain.</summary>
    private Task Turn() => world.Options.Scripted || !world.Screen.ShowsPicture ? Task.CompletedTask : world.Waits.Until(HasTime);

    private bool HasTime()
    {
        if (_frame != world.Clock.FrameCount)
            (_frame, _began) = (world.Clock.FrameCount, Stopwatch.GetTimestamp());
        return Stopwatch.GetElapsedTime(_began) < ShareOfFrame;
    }
}
