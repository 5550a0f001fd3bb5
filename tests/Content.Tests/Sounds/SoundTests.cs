using System.Reflection;
using Zorvel.Content.Sounds;

namespace Zorvel.Content.Tests.Sounds;

public class SoundTests
{
    private static readonly Assembly Content = typeof(SoundGroups).Assembly;

    /// <summary>Names a text with a fault in it, and a sound that is silent, clips, or clicks at its end or seam.</summary>
    [Fact]
    public void All_effects_render_clean()
    {
        var library = new SoundLibrary(file => Read("Sounds/" + file), cacheFolder: "");
        var faults = Names("Sounds/", SoundLibrary.Effect).AsParallel().Select(name => (name, fault: Fault(library.Load(name)))).Where(f => f.fault != null);

        Assert.Empty(faults);
    }

    [Fact]
    public void All_tunes_can_be_played()
    {
        var names = Names("Music/", SoundLibrary.Tune).Where(name => name != "band").ToList();

        Assert.NotEmpty(names);
        Assert.All(names, name => _ = new Tune(name + SoundLibrary.Tune, file => Read("Music/" + file)!));
    }

    private static string? Fault(SoundClip clip)
    {
        foreach (var data in clip.Versions.Select(v => v.Data))
        {
            var peak = data.Max(s => Math.Abs((int)s));
            var steepest = data.Zip(data.Skip(1)).Max(pair => Math.Abs(pair.First - pair.Second));
            if (peak is < 1000 or > 30000)
                return $"its peak is {peak}";
            if (Math.Abs(data[^1] - data[0]) > steepest)
                return "its end does not meet its beginning";
        }
        return null;
    }

    private static IEnumerable<string> Names(string folder, string extension) =>
        from resource in Content.GetManifestResourceNames()
        where resource.StartsWith(folder) && resource.EndsWith(extension)
        select resource[folder.Length..^extension.Length];

    private static string? Read(string resource)
    {
        using var stream = Content.GetManifestResourceStream(resource);
        return stream == null ? null : new StreamReader(stream).ReadToEnd();
    }
}
