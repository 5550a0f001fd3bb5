using Zorvel.Content.Tests.Modes;
using Zorvel.Data;
using Zorvel.Gameplay.Equipment;
using Zorvel.Services;
using Zorvel.Shop.Inventory;

namespace Zorvel.Content.Tests.Lessons;

public sealed class HeroPageChainTests : IDisposable
{
    private static readonly string[] Ahead = [nameof(TutorialStatesData.isBackpackTutorialCompleted), nameof(TutorialStatesData.isSecondInventoryTutorialPassed)];

    private readonly DirectoryInfo _saves = Directory.CreateTempSubdirectory("saves-");

    public void Dispose() => _saves.Delete(recursive: true);

    [Fact]
    public void Whenever_the_program_dies_the_next_start_goes_on_with_the_lessons_that_had_not_begun()
    {
        var saves = new List<string>();
        using (var pupil = new Pupil(Ahead, SaveWithFinds()))
        {
            Attend(pupil, () => saves.Add(CopySave(pupil.Game)));
            Assert.Equal(
                "BackpackToolbarClick, [Tab Inventory], [Backpack button], [Upgrade backpack], "
                + "[Tab Inventory], [Equip the best], [Sell duplicates], [Slot TopClothes], [Level up]", pupil.Heard);
        }

        foreach (var (step, save) in saves.Index())
        {
            using var pupil = new Pupil(Ahead, save);
            Attend(pupil, () => { });

            Assert.DoesNotContain("Backpack", pupil.Heard);
            Assert.Equal(step < 3, pupil.Heard.Contains("Equip the best"));
            pupil.AssertFree();
        }
    }

    private static void Attend(Pupil pupil, Action atStep)
    {
        pupil.Game.PlayUntil("enters ZorvelPreLevelState");
        for (pupil.Game.Play(3); pupil.IsTaught; pupil.Game.Play(0.5f))
        {
            atStep();
            pupil.Follow();
            pupil.Game.Play(1.5f);
            if (pupil.Game.Panel<SellResultWindow>().IsShown)
                pupil.Hand.Tap("Claim");
        }
    }

    private string SaveWithFinds()
    {
        using var game = new PlayedGame(lessons: Ahead);
        game.PlayUntil("enters ZorvelGameLoopState");
        game.Get<GeneralProgressService>().LevelShowNumber = 2;
        game.Get<PlayerStuffService>().DebugGiveAllStuff();
        game.Play(1);
        return CopySave(game);
    }

    /// <summary>What the next start would find if the program died now.</summary>
    private string CopySave(PlayedGame game)
    {
        var copy = _saves.CreateSubdirectory(Path.GetRandomFileName()).FullName;
        foreach (var file in Directory.GetFiles(game.World.DataFolder.Path, "*.json"))
            File.Copy(file, Path.Combine(copy, Path.GetFileName(file)));
        return copy;
    }
}
