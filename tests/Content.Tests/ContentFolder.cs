using System.Runtime.CompilerServices;

namespace Zorvel.Content.Tests;

/// <summary>The files of artists and designers as they wrote them; the program carries some only in another form.</summary>
internal static class ContentFolder
{
    private static readonly string Root = Path.Combine(Path.GetDirectoryName(Here())!, "../../src/Content");

    public static string? Read(string file) =>
        Path.Combine(Root, file) is var path && File.Exists(path) ? File.ReadAllText(path) : null;

    private static string Here([CallerFilePath] string file = "") => file;
}
