namespace Zorvel.Config.Tables;

/// <summary>The tables that the program was built with.</summary>
public sealed class ShippedTables(World world) : ITableFiles
{
    public Sheet Open(string name)
    {
        var stream = world.Options.Content?.GetManifestResourceStream($"Tables/{name}")
            ?? throw new FileNotFoundException($"The program was built without the table {name}.");
        using var reader = new StreamReader(stream);
        return new Sheet(reader.ReadToEnd());
    }
}

/// <summary>The shipped tables by their path, such as enemies/kinds.csv.</summary>
public interface ITableFiles
{
    Sheet Open(string name);
}
