namespace Engine.Tests.Storage;

/// <summary>A program that changes and saves all its sections in every frame until it is killed, and reports each from the first save on.</summary>
internal static class BusySaver
{
    public const int Sections = 11;

    public static void Run(string folder)
    {
        using var world = new World(new WorldOptions { DataFolder = folder });
        for (var round = 1; round < 100_000; round++)
        {
            for (var section = 0; section < Sections; section++)
                world.Storage.Set($"Section {section}", $"{round} {new string('x', 20_000)}");
            world.Storage.Save();
            world.Frame();
            if (File.Exists(world.DataFolder.PathTo("save.json")))
                Console.WriteLine(round);
        }
    }
}
