using Zorvel.Progress;

namespace Zorvel.Tests.Progress;

public class SectionJsonTests
{
    public static TheoryData<ProgressType> Sections => [.. Enum.GetValues<ProgressType>().Where(type => type != ProgressType.None)];

    [Theory]
    [MemberData(nameof(Sections))]
    public void A_stored_section_is_the_same_after_reading_and_writing(ProgressType type)
    {
        var text = File.ReadAllText(Path.Combine(AppContext.BaseDirectory, "Progress", "Saves", $"{type}.json")).TrimEnd();
        using var game = new SavedGame();
        game.Storage.Set(type.ToString(), text);
        game.Begin();

        game.Sections.Single(section => section.ProgressType == type).SaveData(true);

        Assert.Equal(text, game.Storage.GetText(type.ToString()));
        Assert.DoesNotContain(game.Log, line => line.Contains("[Error]"));
    }
}
