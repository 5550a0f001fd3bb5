using System.Collections.Concurrent;
using System.Xml;

namespace Engine.Baking;

/// <summary>Does something with many files side by side.</summary>
internal static class FileBatch
{
    /// <summary>Gives the files for which it has failed, and why, the way the build understands.</summary>
    public static List<string> Run(IEnumerable<string> files, Action<string> act)
    {
        var flaws = new ConcurrentBag<string>();
        Parallel.ForEach(files, file =>
        {
            try
            {
                act(file);
            }
            // Whatever a library makes of a file, its author must learn which one it was.
            catch (Exception error)
            {
                var place = error is XmlException xml ? $"{xml.LineNumber},{xml.LinePosition}" : "1,1";
                flaws.Add($"{file}({place}): error BAKE01: {error.Message}");
            }
        });
        return [.. flaws.Order(StringComparer.Ordinal)];
    }
}
