using System.Collections.Concurrent;
using Engine.Baking;

switch (args)
{
    case ["drawings", var source, var target, var list]:
        return Tell(FileBatch.Run(File.ReadLines(list), new DrawingStore(source, target).Store));
    case ["sounds", var kept, var archive, var list]:
        var (store, takes) = (new SoundStore(kept), new ConcurrentDictionary<string, IReadOnlyList<StoredTake>>());
        var flaws = FileBatch.Run(File.ReadLines(list), file => takes[file] = store.Render(file));
        if (flaws.Count == 0)
            SoundStore.Write(archive, takes.OrderBy(static sound => sound.Key, StringComparer.Ordinal).SelectMany(static sound => sound.Value));
        return Tell(flaws);
    case ["icon", var drawing, var icon]:
        return Tell(FileBatch.Run([drawing], file => IconFile.Write(icon, file)));
    default:
        Console.Error.WriteLine("Usage: Bake drawings FOLDER OUTPUT LIST\n       Bake sounds KEPT ARCHIVE LIST\n       Bake icon DRAWING OUTPUT");
        return 2;
}

static int Tell(List<string> flaws)
{
    flaws.ForEach(Console.WriteLine);
    return Math.Min(flaws.Count, 1);
}
