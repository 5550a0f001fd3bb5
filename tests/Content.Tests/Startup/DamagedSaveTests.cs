/*
 * Starts the real game, without a window, on a save that is cut short, garbled, blocked or
 * impossible to write, and checks what the player still owns and what the open card says. Write
 * puts a save into the temporary folder, Start runs a game on it, and Possessions boils its
 * progress down to one line that can be compared with Whole or Anew. Most checks come in pairs:
 * the first start meets the trouble, and a second one on the same folder shows what was left
 * behind. The first game must therefore be disposed before the second opens the folder.
 */
using Zorvel.Data;
using Zorvel.Desktop;
using Zorvel.Modes;
using Zorvel.Progress;

namespace Zorvel.Content.Tests.Startup;

public sealed class DamagedSaveTests : IDisposable
{
    /// <summary>
    /// What Possessions gives for the undamaged Save: LevelShowNumber 3, CoinsLevel 500, weapon
    /// types 1 and 3 at stages 1 and 0 from the bottom of the tower up, and the kit [7,2,3] by its
    /// names.
    /// </summary>
    private const string Whole = "level 3, 500 coins, tower Saw/1 MachineGun/0, kit Shocker FlameThrower MachineGun";
    /// <summary>
    /// What Possessions gives when nothing could be read. The tower has no blocks, so nothing
    /// stands between "tower " and the comma.
    /// </summary>
    private const string Anew = "level 1, 0 coins, tower , kit Saw FlameThrower MachineGun";

    /// <summary>Single quotes stand for those within the file's texts.</summary>
    private const string Save = """
        {
          "Battle": "{'IsMigration':true,'LevelIndex':2,'LevelShowNumber':3,'PortalLevelIndex':2}",
          "Currency": "{'IsMigration':true,'Dust':4,'CoinsLevel':500,'Hard':70}",
          "Blocks": "{'IsMigration':true,'BlocksClassic':{'list':[{'blockLvl':1,'orderInTower':0,'weaponData':{'weaponType':1,'level':0,'stage':1}},{'blockLvl':0,'orderInTower':1,'weaponData':{'weaponType':3,'level':0,'stage':0}}]}}",
          "Weapon": "{'IsMigration':true,'KitClassic':{'currentKit':[7,2,3],'lastLevelRouletteShown':3}}"
        }
        """;

    /// <summary>
    /// The test framework makes a new instance for each row of a theory, so no case sees the files
    /// of another.
    /// </summary>
    private readonly string _folder = Directory.CreateTempSubdirectory("damaged-").FullName;

    public void Dispose() => Directory.Delete(_folder, recursive: true);

    /// <summary>
    /// A row replaces good by bad in Save and says whether an intact spare lies beside it, what
    /// must be kept and what the card must mention. Cutting the wallet at 'Ha shows the spare's
    /// part: with it the 500 coins come back, without it the wallet begins anew at 0. An empty told
    /// stands for a change made silently: weapon 77 leaves its block without a weapon even though a
    /// spare exists, one unknown weapon in the kit brings back the whole starting kit, and stage 6
    /// becomes 5.
    /// </summary>
    [Theory]
    // The whole file
    [InlineData("\"\n}", "\"\n", true, Whole, "went back to the last good one")]
    [InlineData("\"\n}", "\"\n", false, Whole, "All that could still be read was kept")]
    [InlineData("\"Currency\"", "\"Curr", false, "level 3, 0 coins, tower Saw/1 MachineGun/0, kit Shocker FlameThrower MachineGun", "wallet")]
    [InlineData(Save, "{", false, Anew, "beyond repair")]
    [InlineData(Save, "", true, Whole, "went back to the last good one")]
    // One section
    [InlineData("'Hard':70}", "'Ha", true, Whole, "mended: wallet")]
    [InlineData("'Hard':70}", "'Ha", false, "level 3, 0 coins, tower Saw/1 MachineGun/0, kit Shocker FlameThrower MachineGun", "begins anew: wallet")]
    // One value
    [InlineData("'Dust':4", "'Dust':'much'", false, Whole, "mended: wallet")]
    [InlineData("'LevelShowNumber':3", "'LevelShowNumber':-5", false, Whole, "mended: levels")]
    [InlineData("\"Currency\"", "\"Boss\": \"{'IsMigration':true,'LevelIndex':-1}\", \"Currency\"", false, Whole, "mended: boss fights")]
    [InlineData("\"Currency\"", "\"Hero\": \"{'IsMigration':true,'Stuff':[{'stuffType':4}]}\", \"Currency\"", false, Whole, "mended: equipment")]
    [InlineData("'KitClassic'", "'Leveling':[{'Type':1,'Level':-5}],'KitClassic'", false, Whole, "mended: weapons")]
    [InlineData("'orderInTower':1", "'orderInTower':2", false, Whole, "mended: tower")]
    [InlineData("'orderInTower':0", "'orderInTower':9", false, Whole, "mended: tower")]
    [InlineData("'blockLvl':1", "'blockLvl':-1", false, Whole, "mended: tower")]
    [InlineData("'list':[", "'list':[null,", false, Whole, "mended: tower")]
    [InlineData("'weaponType':1,'level':0", "'weaponType':1,'level':9", false, Whole, "")]
    [InlineData("'weaponType':1", "'weaponType':77", true, "level 3, 500 coins, tower / MachineGun/0, kit Shocker FlameThrower MachineGun", "")]
    [InlineData("[7,2,3]", "[7,77,3]", false, "level 3, 500 coins, tower Saw/1 MachineGun/0, kit Saw FlameThrower MachineGun", "")]
    [InlineData("'stage':1", "'stage':6", false, "level 3, 500 coins, tower Saw/5 MachineGun/0, kit Shocker FlameThrower MachineGun", "")]
    [InlineData("'Hard':70", "'Hard':70,'Fuel':-50", false, Whole, "mended: wallet")]
    [InlineData("\"Currency\"", "\"DailyQuest\": \"{'IsQuestAvailable':true,'QuestSpawnedRuntime':true,'ActiveQuests':[{'DayNumber':1,'GoalCount':3,'CurrencyType':0,'DailyQuestGoalType':1}]}\", \"Currency\"", false, Whole, "mended: daily quests")]
    [InlineData("\"Currency\"", "\"DailyQuest\": \"{'IsQuestAvailable':true,'QuestSpawnedRuntime':true,'ActiveQuests':[{'DayNumber':1,'GoalCount':3,'CurrencyType':3,'DailyQuestGoalType':1}]}\", \"Currency\"", false, Whole, "mended: daily quests")]
    [InlineData("\"Currency\"", "\"Hero\": \"{'IsMigration':true,'Stuff':[{'stuffType':1,'levelNum':1,'isApplied':true,'rarityIndex':99}]}\", \"Currency\"", false, Whole, "")]
    [InlineData("'PortalLevelIndex':2", "'FuelData':{'LastFuelReceivedTime':'3155378975999999999'}", false, Whole, "")]
    [InlineData("\"Currency\"", "\"Shop\": \"{'IsMigration':true,'FuelOfferData':{'offersKitWasShown':true,'LastStartActiveTime':'3155378975999999999','OfferLastBoughtDate':'3155378975999999999'}}\", \"Currency\"", false, Whole, "")]
    [InlineData("\"Currency\"", "\"debug_analytics_key\": \"tru\", \"Currency\"", false, Whole, "")]
    public void Every_start_reaches_the_home_screen_with_all_that_could_be_kept(string good, string bad, bool hasSpare, string kept, string told)
    {
        // Replace changes nothing when it finds nothing, so without this check a row with a
        // misspelt text would run on an intact save.
        Assert.Contains(good, Save);
        // The edit comes before Write turns the single quotes into escaped ones, which lets the
        // rows use the same quotes as Save.
        Write("save.json", Save.Replace(good, bad));
        if (hasSpare)
            Write("save.spare.json", Save);

        // The block ends the first game before the folder is searched and before the second start
        // reads the save.
        using (var game = Start())
        {
            Assert.Contains("ZorvelStateMachine enters ZorvelPreLevelState", game.Events);
            Assert.Equal(kept, Possessions(game));
            Assert.Contains(told, game.Card);
            // Any text contains the empty one, so the line above proves nothing for rows with an
            // empty told. This one demands that no card is open for them, and that one is open for
            // the others.
            Assert.Equal(told == "", game.Card == "");
        }
        // What could not be read may be set aside in two ways: as a .broken file beside the save,
        // or inside the new save under a name that ends in " unreadable 1".
        var hasCopy = Directory.GetFiles(_folder, "*.broken").Length > 0 || File.ReadAllText(Path.Combine(_folder, "save.json")).Contains(" unreadable 1");
        // A copy must exist exactly when the player was told of damage, so a silent change may not
        // leave one.
        Assert.Equal(told != "", hasCopy);

        // The second start must find the same possessions and show no card, which proves that the
        // first one wrote its result down and that the message does not come back.
        using var next = Start();
        Assert.Equal((kept, ""), (Possessions(next), next.Card));
    }

    [Fact]
    public void A_save_that_cannot_be_read_now_stays_and_the_player_is_told_that_nothing_is_saved()
    {
        // Root may read every file, but no one a folder.
        var locked = Directory.CreateDirectory(Path.Combine(_folder, "save.json"));
        // The save exists but cannot be read, so the game begins anew in memory and has to say so.
        using (var game = Start())
        {
            Assert.Equal(Anew, Possessions(game));
            Assert.Contains("cannot be read just now", game.Card);
        }

        // Delete without recursion throws if the folder is gone or holds anything, so it also
        // checks that the first game neither replaced the obstacle nor wrote into it.
        locked.Delete();
        Write("save.json", Save);
        using var next = Start();
        Assert.Equal((Whole, ""), (Possessions(next), next.Card));
    }

    [Fact]
    public void A_folder_that_takes_nothing_is_told_once_and_tried_until_it_does()
    {
        Write("save.json", Save);
        // A folder under the name save.json.new stands in the way of the file that saving needs
        // there, while save.json itself stays readable.
        var obstacle = Directory.CreateDirectory(Path.Combine(_folder, "save.json.new"));
        using var game = Start();
        Assert.Contains("cannot be saved", game.Card);

        game.Hand.Tap("OK");
        // A change after the card was closed gives the game something new to save, so the failure
        // goes on during the next three seconds. Neither a second card nor a second line in the
        // log may come of it.
        game.Get<ICurrencyProgress>().SetAmount(CurrencyType.Gears, 12345, GameMode.Classic);
        game.Play(3);
        Assert.Equal("", game.Card);
        Assert.Single(game.Log, line => line.Text.StartsWith("Saving failed"));

        obstacle.Delete();
        // Nothing is changed after the obstacle is gone, so the amount can reach the file only if
        // the game tries again by itself. The game is still running when the file is read, so the
        // writing cannot be left to its end.
        game.Play(1);
        Assert.Contains("12345", File.ReadAllText(Path.Combine(_folder, "save.json")));
    }

    /// <summary>
    /// Reads from the running game, not from the file, so it shows what the player would have. A
    /// block without a weapon gives only "/", as in "tower / MachineGun/0", because both null
    /// values print as nothing.
    /// </summary>
    private static string Possessions(StartedGame game)
    {
        var weapons = game.Get<IZorvelRuntimeService>().Level.Tower.Blocks.List
            .Select(block => $"{block.CurrentWeapon?.WeaponType}/{block.BlockData.weaponData?.stage}");
        return $"level {game.Get<IBattleProgress>().Model.LevelShowNumber}, {game.Get<ICurrencyProgress>().Model.CoinsLevel} coins, "
            + $"tower {string.Join(' ', weapons)}, kit {string.Join(' ', game.Get<IWeaponProgress>().Model.KitClassic.currentKit)}";
    }

    /// <summary>
    /// The sections are JSON within JSON texts, so their quotes need a backslash in the file:
    /// {'Dust':4} is written as {\"Dust\":4}.
    /// </summary>
    private void Write(string file, string save) => File.WriteAllText(Path.Combine(_folder, file), save.Replace("'", "\\\""));

    private StartedGame Start() => new(new LaunchOptions { DataFolder = _folder });
}
