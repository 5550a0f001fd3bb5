using System.Text.RegularExpressions;
using Zorvel.Content.Sounds;
using Zorvel.Content.Tests.Modes;
using Zorvel.Content.Texts;
using Zorvel.Framework.Startup;
using Zorvel.Framework.Vexo;
using Zorvel.Services;

namespace Zorvel.Content.Tests.Texts;

public sealed partial class TextTests : IDisposable
{
    private readonly World _world = new(new WorldOptions { Content = typeof(SoundGroups).Assembly, CacheFolder = PlayedGame.Cache });

    public static TheoryData<VexoKitLanguage> Languages =>
        [.. typeof(SoundGroups).Assembly.GetManifestResourceNames()
            .Where(name => name.StartsWith("Texts/"))
            .Select(name => Enum.Parse<VexoKitLanguage>(Path.GetFileNameWithoutExtension(name)))];

    public void Dispose() => _world.Dispose();

    [Theory]
    [MemberData(nameof(Languages))]
    public void Every_key_of_the_game_has_a_text_with_the_places_of_the_English_one(VexoKitLanguage language)
    {
        var texts = new LocalTexts(_world);
        var flaws = texts.Keys.Concat(KeysOfTheCode()).Concat(KeysOfTheTables()).Distinct()
            .Where(key => texts.Own(key, language) is not { Length: > 0 } text
                || !Places(text).SequenceEqual(Places(texts.Own(key, VexoKitLanguage.English)!)));

        Assert.Empty(flaws);
    }

    private static IEnumerable<string> KeysOfTheCode() => typeof(Localization).GetNestedTypes().Append(typeof(LoadingTexts))
        .SelectMany(group => group.GetFields()).Select(key => (string)key.GetRawConstantValue()!);

    private static IEnumerable<string> KeysOfTheTables() =>
        Directory.EnumerateFiles(Path.Combine(AppContext.BaseDirectory, "Tables"), "*.csv", SearchOption.AllDirectories)
            .SelectMany(file => Key().Matches(File.ReadAllText(file))).Select(match => match.Value);

    private static IEnumerable<string> Places(string text) => Place().Matches(text).Select(match => match.Value).Order();

    [GeneratedRegex(@"ui/\w+/\w+")]
    private static partial Regex Key();

    [GeneratedRegex(@"\{\d\}")]
    private static partial Regex Place();
}
