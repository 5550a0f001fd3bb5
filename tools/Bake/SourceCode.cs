using System.Security.Cryptography;

namespace Engine.Baking;

/// <summary>The text of the code that makes things. What other code has made is made anew; a commit, another folder or the rest of the engine must not cause that.</summary>
internal static class SourceCode
{
    /// <param name="folder">The part that does the work.</param>
    public static byte[] HashOf(string folder)
    {
        var program = typeof(SourceCode).Assembly;
        return SHA256.HashData([.. program.GetManifestResourceNames().Where(name => name.StartsWith(folder, StringComparison.Ordinal)).Order(StringComparer.Ordinal).SelectMany(Hash)]);

        byte[] Hash(string file)
        {
            using var text = program.GetManifestResourceStream(file)!;
            return SHA256.HashData(text);
        }
    }
}
