/*
 * Spoils one thing in the game's tables, drawings or texts and checks that packing names the
 * mistake, with its file and place. The constructor copies the shipped tables to a temporary
 * folder, where a test may edit them freely. Drawings and texts are not copied: Pack takes a
 * function that reads them, and a test can hand in one that returns a changed text for a single
 * name. Pack then runs the packing over both and returns the flaws, sorted. Tests that expect
 * exactly one flaw rely on the shipped content having none of its own.
 */
using Zorvel.Pack;

namespace Zorvel.Content.Tests.Tables;

public sealed class PackingTests : IDisposable
{
    /// <summary>
    /// Belongs to one test case alone, as the test framework makes a new instance for each, so an
    /// edit cannot spoil the next case.
    /// </summary>
    private readonly string _folder = Directory.CreateTempSubdirectory("tables").FullName;

    public PackingTests()
    {
        // The tables are read from beside the test program, where they must have been put by the
        // build.
        var shipped = Path.Combine(AppContext.BaseDirectory, "Tables");
        foreach (var file in Directory.EnumerateFiles(shipped, "*.csv", SearchOption.AllDirectories))
        {
            // The path below Tables is kept, as the tests and the packing name tables by folder
            // and file, such as meta/fuel.csv.
            var copy = Path.Combine(_folder, Path.GetRelativePath(shipped, file));
            Directory.CreateDirectory(Path.GetDirectoryName(copy)!);
            File.Copy(file, copy);
        }
    }

    public void Dispose() => Directory.Delete(_folder, recursive: true);

    [Theory]
    [InlineData("balance/weapon-evolutions.csv", "\nSaw,1,", "\nSaw,1,x", "(2,3): error TABLE01: 'x")]
    [InlineData("balance/weapon-evolutions.csv", "\nSaw,2,", "\nSow,2,", "(3,1): error TABLE01: 'Sow' is no WeaponType: Saw")]
    [InlineData("meta/daily-quests.csv", "GOAL_TYPE", "GOAL", "(1,1): error TABLE01: the column GOAL_TYPE is missing")]
    [InlineData("meta/daily-quests.csv", "ENEMY", "ENEMIES", "(2,2): error TABLE01: 'ENEMIES' is no DailyQuestGoalType: ADS REWARD")]
    [InlineData("meta/daily-quests.csv", "60,GEM,10", "60,GEM,0", "(2,5): error TABLE01: a quest needs a goal and a reward")]
    [InlineData("meta/daily-quests.csv", "ui/daily/01", "ui/daily/1", "(2,6): error TABLE01: there is no text ui/daily/1")]
    [InlineData("meta/profile-levels.csv", ",80,10,", ",8,10,", "(4,4): error TABLE01: rounded to RoundCoef, the level would take no experience")]
    [InlineData("meta/profile-levels.csv", ",80,10,", ",80,0,", "(4,5): error TABLE01: RoundCoef must be at least 1")]
    [InlineData("meta/profile-experience.csv", "\nEVO,", "\nPACK,", "error TABLE01: Evo has no row")]
    [InlineData("meta/profile-rewards.csv", "\nKEY,", "\nGEM,", "error TABLE01: BossKey has no row")]
    [InlineData("meta/profile-reward-packs.csv", "\n7,1,", "\n7,0,", "(8,1): error TABLE01: the pack is empty")]
    [InlineData("balance/coins-by-stage.csv", "[2, ", "[7, ", "error TABLE01: stage 2 has no multiplier")]
    [InlineData("meta/daily-quests.csv", "\n1,ENEMY", "\n0,ENEMY", "error TABLE01: day 1 has 4 quests")]
    [InlineData("balance/enemy-growth.csv", "\nAttackUpCoef", "\nAtackUpCoef", "(2,1): error TABLE01: no parameter is called AtackUpCoef")]
    [InlineData("enemies/looks.csv", "tie 13", "tye 13", "(2,6): error TABLE01: worlds/city/plain has no group plain-tye")]
    [InlineData("enemies/looks.csv", "tie 13", "tie", "(2,6): error TABLE01: 'tie' is no value for SWAYS")]
    [InlineData("enemies/looks.csv", ",red,blue", ",red,pink", "(2,20): error TABLE01: there is no worlds/city/plain-pink.dye")]
    [InlineData("enemies/kinds.csv", "city/clerk", "city/clark", "(2,4): error TABLE01: looks.csv has no city/clark")]
    [InlineData("balance/block-prices.csv", "\n1,", "\n2,", "(3,1): error TABLE01: LEVEL must be 1 here")]
    [InlineData("offers/fuel-offers.csv", "fuel_offer_2", "fuel_offer_7", "(1,1): error TABLE01: fuel_offer_2 has no row")]
    [InlineData("reward-level/weapon-kits.csv", "\nSaw,Flame", "\nFlame,Saw", "(3,1): error TABLE01: a close weapon is needed")]
    [InlineData("levels/levels.csv", "[1, 1, 2]", "[1, 1]", "(2,9): error TABLE01: 2 nests for 3")]
    [InlineData("levels/levels.csv", "[1, 1, 2]", "[1, 1, 9]", "(2,9): error TABLE01: there is no drawing worlds/city/nest-9")]
    [InlineData("levels/levels.csv", ",first-street,", ",last-street,", "(2,7): error TABLE01: there is no drawing worlds/city/sight-last-street")]
    [InlineData("levels/levels.csv", ",farm,", ",form,", "(5,5): error TABLE01: 'form' is no WorldConfig: city")]
    [InlineData("levels/levels.csv", "level/04", "level/004", "(5,3): error TABLE01: there is no text ui/level/004")]
    [InlineData("enemies/looks.csv", ",BirdDied,", ",BirdDead,", "there is no effect BirdDead")]
    [InlineData("enemies/bosses.csv", ",moon,", ",mars,", "(12,2): error TABLE01: 'mars' is no WorldConfig: city")]
    [InlineData("enemies/bosses.csv", ",farm,", ",city,", "(3,2): error TABLE01: city stands here twice")]
    [InlineData("levels/worlds.csv", "\nmoon,", "\nmars,", "(12,1): error TABLE01: there is no drawing worlds/mars/road")]
    [InlineData("tower/buffs.csv", "Saw,damage", "Saw,attackCooldown", "(2,2): error TABLE01: attackCooldown does nothing for Saw")]
    [InlineData("tower/buffs.csv", "ui/buff/damage", "ui/buff/harm", "(2,4): error TABLE01: there is no text")]
    [InlineData("tower/buffs.csv", "ui/buff/damage", "ui/buff/stun", "(2,4): error TABLE01: the text has a place for a value")]
    [InlineData("tower/buffs.csv", "ui/buff/burn,,", "ui/buff/burn,true,", "(3,5): error TABLE01: levels cannot improve")]
    [InlineData("tower/buffs.csv", ",Interval,", ",Pause,", "(3,7): error TABLE01: BuffTables wants a row for Interval here")]
    [InlineData("tower/buffs.csv", "0.75,0.5,0.25", "0.75,0.7,0.25", "error TABLE01: the booster still costs 3")]
    [InlineData("tower/buffs.csv", "0.65,0.5,0.4,", "0.65,0.5,0.2,", "error TABLE01: the best level of Laser leaves nothing")]
    [InlineData("tower/buffs.csv", "shells,,,Count,1,2,,", "shells,,,Count,1,3,,", "error TABLE01: the booster fires at most 2 extra shells")]
    [InlineData("levels/stages.csv", "plain 10", "plane 10", "(2,7): error TABLE01: 'plane 10' is no value for ENEMIES")]
    [InlineData("levels/stages.csv", "plain 10", "plain 0", "(2,7): error TABLE01: 'plain 0' is no value for ENEMIES")]
    [InlineData("levels/stages.csv", "plain 10", "pig 10", "(2,7): error TABLE01: pig does not live in city")]
    [InlineData("levels/stages.csv", "\n1,0,", "\n1,3,", "(2,2): error TABLE01: the level's nests make stages 0 to 2")]
    [InlineData("levels/specials.csv", "\n1,1,", "\n77,1,", "(2,1): error TABLE01: levels.csv has no level 77")]
    [InlineData("levels/specials.csv", "Delay,runner,1,1", "Delay,runner,1,0", "(2,6): error TABLE01: who comes by the clock needs a MOST")]
    [InlineData("levels/specials.csv", "Delay,runner,1,1,5,,", "Distance,runner,,,,5,9", "(2,2): error TABLE01: who jumps to a checkpoint")]
    [InlineData("levels/specials.csv", ",8,20,", ",20,20,", "error TABLE01: it never comes")]
    [InlineData("levels/specials.csv", "Delay,runner,1,1", "Delay,runner,2,1", "(2,5): error TABLE01: it never comes whole")]
    [InlineData("levels/stages.csv", ", [32, 1], [60, 0.7]", "", "error TABLE01: DELAY must begin in the first beat and go on after the last")]
    [InlineData("levels/stages.csv", "2,0,,24,7.5,", "2,0,,24,-7.5,", "(6,5): error TABLE01: DELAY must begin in the first beat")]
    [InlineData("levels/rewards.csv", "\n2,1,", "\n2,3,", "error TABLE01: level 2 has no chest midway")]
    [InlineData("enemies/kinds.csv", ",city/plain,", ",farm/hen,", "(2,5): error TABLE01: farm/hen needs the arm Bite")]
    [InlineData("enemies/arms.csv", "balloon,Bite", "balloon,Shot", "(2,2): error TABLE01: there is no drawing worlds/city/shot-balloon")]
    [InlineData("sounds/sounds.csv", "\nMainMenu,", "\nMainMeny,", "(2,1): error TABLE01: MainMeny is no member of MusicSoundType")]
    [InlineData("sounds/sounds.csv", "\nMainMenu,,", "\nMainMenu,Hum,", "(2,2): error TABLE01: there is no Sounds/Hum.txt")]
    [InlineData("tower/weapon-looks.csv", " saw-2,", " saw-9,", "(2,2): error TABLE01: there is no drawing weapons/saw-9")]
    [InlineData("equipment/pieces.csv", "worn/gun-1]", "worn/gun-0]", "(2,7): error TABLE01: there is no drawing equipment/worn/gun-0")]
    [InlineData("equipment/pieces.csv", "icons/gun-1,", "hero-bare,", "(2,5): error TABLE01: there is no drawing equipment/loot/hero-bare")]
    [InlineData("shop/layout.csv", ",gems_2,", ",gems_22,", "error TABLE01: products.csv has no gems_22")]
    [InlineData("shop/layout.csv", ",game_boost,", ",no_ads_base,", "error TABLE01: the shop has no card for NoAdsBaseOffer")]
    [InlineData("shop/layout.csv", ",game_boost,", ",daily_offer_2,", "error TABLE01: DailyOffer has its card already")]
    [InlineData("shop/layout.csv", ",gems_2,GridLayout", ",gems_2,", "error TABLE01: the card of gems_2 needs GridLayout")]
    [InlineData("shop/layout.csv", ",Gems5,", ",,", "error TABLE01: gems_2 needs a picture")]
    public async Task A_mistake_is_named_at_its_place(string file, string right, string wrong, string expected)
    {
        var path = Path.Combine(_folder, file);
        var text = await File.ReadAllTextAsync(path);
        // Only the first match is changed, unlike with Replace, so one mistake stays one even if
        // the text occurs again further down. A text that is not found gives -1, and Remove then
        // throws, so a row that no longer fits the tables fails instead of testing nothing.
        var place = text.IndexOf(right, StringComparison.Ordinal);
        await File.WriteAllTextAsync(path, text.Remove(place, right.Length).Insert(place, wrong));

        // The message must begin with the path of the edited table, so a flaw reported only
        // against another table does not count. Further flaws are allowed, as one wrong name can
        // upset several checks.
        Assert.Contains((await Pack()).Select(flaw => flaw.ToString()), flaw => flaw.StartsWith(path) && flaw.Contains(expected));
    }

    [Fact]
    public async Task A_level_with_three_new_kinds_is_named()
    {
        // The row is added at the end, which works only while the table ends with a line break. It
        // brings the bull to level 4, where the farmhand and the pig are new already.
        await File.AppendAllTextAsync(Path.Combine(_folder, "levels/specials.csv"), "4,0,Delay,bull,1,1,5,,,\n");

        var flaw = Assert.Single(await Pack());

        Assert.EndsWith("levels.csv(5,1): error TABLE01: more than 2 kinds are new here: farmhand, pig, bull", flaw.ToString());
    }

    [Fact]
    public async Task A_table_without_quests_is_refused()
    {
        var path = Path.Combine(_folder, "meta/daily-quests.csv");
        // Only the heading is written back, so the columns are right and just the quests are
        // missing.
        await File.WriteAllLinesAsync(path, [(await File.ReadAllLinesAsync(path))[0]]);

        // Asks only that the table is named, not with which reason.
        Assert.Contains(await Pack(), flaw => flaw.File == path);
    }

    [Fact]
    public async Task A_missing_column_hides_what_would_only_follow_from_it()
    {
        var path = Path.Combine(_folder, "sounds/sounds.csv");
        // Renaming the heading leaves the sounds in their rows but hides them from whoever looks
        // for SOUND.
        await File.WriteAllTextAsync(path, (await File.ReadAllTextAsync(path)).Replace("SOUND,CLIP", "NAME,CLIP"));

        // Without that column every sound would seem to be missing. Exactly one flaw may come out,
        // the cause itself, and not a list of what follows from it.
        Assert.EndsWith("sounds.csv(1,1): error TABLE01: the column SOUND is missing", Assert.Single(await Pack()).ToString());
    }

    [Fact]
    public async Task All_mistakes_are_named_at_once()
    {
        // Three tables fail in different ways: one is gone, one holds a quote that never closes
        // and one is empty. None of them may stop the packing before it has looked at the others.
        File.Delete(Path.Combine(_folder, "meta/fuel.csv"));
        await File.WriteAllTextAsync(Path.Combine(_folder, "shop/products.csv"), "\"");
        await File.WriteAllTextAsync(Path.Combine(_folder, "boss/boss-items.csv"), "");

        var files = (await Pack()).Select(flaw => Path.GetFileName(flaw.File)).ToHashSet();

        // The first set must lie within the second. Other tables may be named too, since they can
        // depend on these three.
        Assert.Superset(new HashSet<string> { "fuel.csv", "products.csv", "boss-items.csv" }, files);
    }

    /// <summary>
    /// These files are read through the content function and stay untouched on the disk. A key that
    /// stands in only one language is reported in the file that has it: ui/app/3 in German.txt is
    /// named there with "English.txt has no ui/app/3", and the other way round.
    /// </summary>
    [Theory]
    [InlineData("Drawings/worlds/farm/sky-2.svg", "data-haze=\"#", "data-haze=\"x", "is no colour")]
    [InlineData("Drawings/worlds/farm/near.svg", "data-swing=\"", "data-swing=\"1 ", "data-swing takes 2")]
    [InlineData("Drawings/worlds/farm/near-2.svg", "data-calm=\"", "data-calm=\"1 ", "data-calm takes 2")]
    [InlineData("Drawings/worlds/farm/sight-dead-end-acres.svg", "data-swing=\"", "data-swing=\"1 ", "data-swing takes 2")]
    [InlineData("Drawings/worlds/farm/nest-1-hurt-2.svg", "\"nest-1-eyes", "\"nest-1-ears", "there is no group nest-1-ears")]
    [InlineData("Texts/German.txt", "ui/app/02 = ", "ui/app/02 ", "is not written KEY = TEXT")]
    [InlineData("Texts/German.txt", "ui/app/03 = ", "ui/app/02 = ", "ui/app/02 stands here twice")]
    [InlineData("Texts/German.txt", "ui/app/03 = ", "ui/app/3 = ", "English.txt has no ui/app/3")]
    [InlineData("Texts/German.txt", "ui/level/number = Level {0}", "ui/level/number = Level", "other places for values")]
    [InlineData("Texts/English.txt", "ui/app/03 = ", "ui/app/3 = ", "German.txt has no ui/app/3")]
    public async Task A_mistake_in_a_drawing_or_a_text_is_named_with_its_line(string file, string right, string wrong, string expected)
    {
        var text = ContentFolder.Read(file)!;
        var line = text.AsSpan(0, text.IndexOf(right, StringComparison.Ordinal)).Count('\n') + 1;

        // Only the named file is changed. The others are read as they are, which the checks
        // between two languages or between a drawing and its parts need. Replace changes each
        // match, though only the first one's line is expected.
        var flaws = await Pack(name => name == file ? text.Replace(right, wrong) : ContentFolder.Read(name));

        // File, line and reason must fit the same flaw, so a right reason at a wrong line does not
        // pass.
        Assert.Contains(flaws, flaw => flaw.File.EndsWith(Path.GetFileName(file)) && flaw.Line == line && flaw.Reason.Contains(expected));
    }

    /// <summary>
    /// Runs the packing on the temporary tables and, unless a test gives its own reader, on the
    /// real drawings and texts.
    /// </summary>
    private async Task<List<Flaw>> Pack(Func<string, string?>? content = null)
    {
        var flaws = new FlawList();
        // The folder and the packing get the same list, so flaws found while reading tables and
        // those found while checking them end up together. It is read only after Run has finished.
        await new Packing(new TableFolder(_folder, flaws), flaws, new ContentFiles(content ?? ContentFolder.Read)).Run();
        return [.. flaws.Sorted()];
    }
}
