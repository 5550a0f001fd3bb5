/*
 * Collects the text keys used by the program and checks that each has an English text of its own.
 * Keys come from two sources: string literals read out of the compiled assemblies and filtered by
 * the Key pattern, and the constants in the nested types of Localization.
 */
using System.Reflection;
using System.Reflection.Metadata;
using System.Reflection.Metadata.Ecma335;
using System.Reflection.PortableExecutable;
using System.Text.RegularExpressions;
using Zorvel.Content.Sounds;
using Zorvel.Content.Tests.Modes;
using Zorvel.Content.Texts;
using Zorvel.Desktop;
using Zorvel.Framework.Vexo;
using Zorvel.Services;

namespace Zorvel.Content.Tests.Texts;

/// <summary>The build compares the languages, and looks up what the tables name.</summary>
public sealed partial class TextTests
{
    [Fact]
    public void Every_key_in_the_code_has_a_text()
    {
        using var world = new World(new WorldOptions { Content = typeof(SoundGroups).Assembly, CacheFolder = PlayedGame.Cache });
        var texts = new LocalTexts(world);
        // Each type only stands for the assembly that it lives in.
        Type[] programs = [typeof(Localization), typeof(SoundGroups), typeof(ZorvelProgram)];
        var catalogue = typeof(Localization).GetNestedTypes().SelectMany(group => group.GetFields()).Select(key => (string)key.GetRawConstantValue()!);

        var keys = programs.SelectMany(type => LiteralsOf(type.Assembly)).Where(text => Key().IsMatch(text)).Concat(catalogue).Distinct().ToList();

        // A known key proves that the reading works; with an empty list the check below would pass
        // without testing anything.
        Assert.Contains("ui/store/no_money", keys);
        var missing = keys.FindAll(key => texts.Own(key, VexoKitLanguage.English) == null);
        Assert.True(missing.Count == 0, string.Join('\n', missing));
    }

    private static IEnumerable<string> LiteralsOf(Assembly assembly)
    {
        using var file = new PEReader(File.OpenRead(assembly.Location));
        var code = file.GetMetadataReader();
        // Offset 0 of the heap of user strings is the empty entry, so the walk starts at 1 and
        // ends when there is no next handle.
        for (var literal = MetadataTokens.UserStringHandle(1); !literal.IsNil; literal = code.GetNextHandle(literal))
            yield return code.GetUserString(literal);
    }

    /// <summary>
    /// At least two parts must follow ui: ui/store/no_money matches, ui/store does not.
    /// </summary>
    [GeneratedRegex(@"^ui(/[\w-]+){2,}$")]
    private static partial Regex Key();
}
