using System.Collections.Concurrent;
using Engine.Baking;

if (args is not [var source, var target, var list])
{
    Console.Error.WriteLine("Usage: Bake DRAWINGS OUTPUT LIST");
    return 2;
}

var store = new DrawingStore(source, target);
var flaws = new ConcurrentBag<string>();
Parallel.ForEach(File.ReadLines(list), file =>
{
    if (store.Store(file) is { } flaw)
        flaws.Add(flaw);
});
foreach (var flaw in flaws.Order())
    Console.WriteLine(flaw);
return flaws.IsEmpty ? 0 : 1;
