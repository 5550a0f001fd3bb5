using Zorvel.Pack;

if (args is not [var tables, var output])
{
    Console.Error.WriteLine("Usage: Pack TABLES OUTPUT");
    return 2;
}

var flaws = new FlawList();
var settings = await new Packing(new TableFolder(tables, flaws), flaws, ContentFiles.In(Path.Combine(tables, ".."))).Run();
if (flaws.Any)
{
    foreach (var flaw in flaws.Sorted())
        Console.WriteLine(flaw);
    return 1;
}

await File.WriteAllTextAsync(output, settings);
return 0;
