namespace Engine.Tests.Storage;

public sealed class StorageTests : IDisposable
{
    private readonly string _folder = Directory.CreateTempSubdirectory("storage").FullName;

    public void Dispose() => Directory.Delete(_folder, recursive: true);

    [Fact]
    public void Values_outlive_the_program_and_know_their_kind()
    {
        using (var world = Start())
        {
            world.Storage.Set("text", "Зірка \"2026-01-05T10:00:00\" \ud83d\n");
            world.Storage.Set("date", "2026-01-05T10:00:00");
            world.Storage.Set("number", int.MinValue);
            world.Storage.Set("gone", 1);
            world.Storage.Delete("gone");
            Assert.Equal(int.MinValue, world.Storage.GetInt("number"));
        }

        using var next = Start();
        Assert.StartsWith("Зірка \"2026-01-05T10:00:00\"", next.Storage.GetText("text"));
        Assert.Equal("2026-01-05T10:00:00", next.Storage.GetText("date"));
        Assert.Equal(int.MinValue, next.Storage.GetInt("number"));
        Assert.Equal("none", next.Storage.GetText("number", "none"));
        Assert.Equal(-1, next.Storage.GetInt("text", -1));
        Assert.False(next.Storage.Has("gone"));
    }

    [Fact]
    public void Changes_reach_the_disk_within_a_second_and_what_the_end_writes_too()
    {
        var world = Start();
        for (var i = 0; i < 1000; i++)
            world.Storage.Set("section", i);
        PlayASecond(world);
        using (var copy = Start())
            Assert.Equal(999, copy.Storage.GetInt("section"));

        world.Scenes.Put(new Node("Last words") { new LastWords() });
        world.Quit();
        using var next = Start();
        Assert.Equal(1, next.Storage.GetInt("last words"));
    }

    [Fact]
    public void The_end_saves_before_it_waits_for_long_work()
    {
        var world = Start();
        var file = Path.Combine(_folder, "save.json");
        var isSaved = false;
        using var begun = new ManualResetEventSlim();
        world.Workers.Run(() =>
        {
            begun.Set();
            isSaved = SpinWait.SpinUntil(() => File.Exists(file), TimeSpan.FromSeconds(30));
        });
        begun.Wait();

        world.Storage.Set("level", 40);
        world.Quit();

        Assert.True(isSaved);
    }

    /// <summary>What a start finds, after each of the two files was treated in a way of its own.</summary>
    [Theory]
    [InlineData(Fate.Kept, Fate.Kept, "coins 500, level 40", StorageDamage.None, "")]
    [InlineData(Fate.Kept, Fate.Deleted, "coins 500, level 40", StorageDamage.None, "")]
    [InlineData(Fate.Kept, Fate.Emptied, "coins 500, level 40", StorageDamage.None, "broken")]
    [InlineData(Fate.Deleted, Fate.Kept, "coins 500, level 40", StorageDamage.WentBack, "")]
    [InlineData(Fate.Emptied, Fate.Kept, "coins 500, level 40", StorageDamage.WentBack, "broken")]
    [InlineData(Fate.CutShort, Fate.Kept, "coins 500, level 40", StorageDamage.WentBack, "broken")]
    // Nothing but the checksum tells.
    [InlineData(Fate.Changed, Fate.Kept, "coins 500, level 40", StorageDamage.WentBack, "broken")]
    [InlineData(Fate.SectorZeroed, Fate.Kept, "coins 500, level 40", StorageDamage.WentBack, "broken")]
    [InlineData(Fate.SectorZeroed, Fate.CutShort, "coins 500, level 40", StorageDamage.Mended, "broken broken")]
    [InlineData(Fate.SectorZeroed, Fate.SectorZeroed, "coins 500, level -1", StorageDamage.Mended, "broken broken")]
    [InlineData(Fate.Emptied, Fate.Deleted, "coins -1, level -1", StorageDamage.Lost, "broken")]
    [InlineData(Fate.Locked, Fate.Kept, "coins 500, level 40", StorageDamage.WentBack, "unread")]
    [InlineData(Fate.Kept, Fate.Locked, "coins 500, level 40", StorageDamage.None, "unread")]
    public void Of_two_files_the_better_one_counts_and_the_other_is_kept(Fate first, Fate spare, string found, StorageDamage damage, string kept)
    {
        using (var world = Start())
        {
            world.Storage.Set("coins", 500);
            world.Storage.Set("level", 40);
        }
        Suffer("save.json", first);
        Suffer("save.spare.json", spare);

        using (var next = Start())
        {
            Assert.Equal((found, damage), (Found(next), next.Storage.Damage));
            next.Storage.Set("next", 1);
        }

        Assert.Equal(kept, string.Join(' ', Directory.GetFileSystemEntries(_folder).Select(static file => Path.GetExtension(file)[1..]).Where(static kind => kind is "broken" or "unread")));
        Suffer("save.json", Fate.Deleted);
        using var last = Start();
        Assert.Equal((found, 1), (Found(last), last.Storage.GetInt("next")));
    }

    [Theory]
    [InlineData("save.json")]
    [InlineData("save.spare.json")]
    public void Whatever_befalls_one_file_nothing_is_lost(string name)
    {
        var random = new Random(1);
        var file = Path.Combine(_folder, name);
        using (var world = Start())
        {
            for (var key = 0; key < 11; key++)
                world.Storage.Set($"section {key}", string.Concat(Enumerable.Repeat($"{{\"coins\":{key}}},", 100)));
        }
        var whole = File.ReadAllBytes(file);
        for (var round = 0; round < 150; round++)
        {
            var damaged = whole.ToArray();
            var place = damaged.AsSpan(random.Next(damaged.Length));
            place = place[..Math.Min(place.Length, random.Next(1, 1024))];
            if (round % 3 == 0)
                place.Clear();
            else
                whole.AsSpan(random.Next(whole.Length - place.Length), place.Length).CopyTo(place);
            File.WriteAllBytes(file, damaged);

            using var next = Start();
            for (var key = 0; key < 11; key++)
                Assert.Equal(string.Concat(Enumerable.Repeat($"{{\"coins\":{key}}},", 100)), next.Storage.GetText($"section {key}"));
        }
    }

    [Theory]
    [InlineData(Fate.Locked, Fate.Locked)]
    [InlineData(Fate.Locked, Fate.Deleted)]
    [InlineData(Fate.Deleted, Fate.Locked)]
    [InlineData(Fate.Emptied, Fate.Locked)]
    public void A_new_game_never_takes_the_place_of_a_save_that_cannot_be_read(Fate first, Fate spare)
    {
        using (var world = Start())
            world.Storage.Set("level", 40);
        Suffer("save.json", first);
        Suffer("save.spare.json", spare);

        using (var world = Start())
        {
            Exception? told = null;
            world.Storage.Failed += error => told = error;
            world.Storage.Set("level", 1);
            PlayASecond(world);
            Assert.IsType<UnreadFileException>(told);
        }

        foreach (var locked in Directory.GetDirectories(_folder))
            File.Move(Path.Combine(locked, "inside"), locked + ".now");
        foreach (var locked in Directory.GetDirectories(_folder))
        {
            Directory.Delete(locked);
            File.Move(locked + ".now", locked);
        }
        using var next = Start();
        Assert.Equal(40, next.Storage.GetInt("level"));
    }

    [Fact]
    public void A_save_that_comes_to_light_later_is_not_replaced_by_the_new_game()
    {
        using (var world = Start())
            world.Storage.Set("level", 40);
        var mounted = Directory.GetFiles(_folder).ToDictionary(static file => file, File.ReadAllBytes);
        mounted.Keys.ToList().ForEach(File.Delete);

        using (var world = Start())
        {
            world.Storage.Set("level", 1);
            PlayASecond(world);
            foreach (var (file, content) in mounted)
                File.WriteAllBytes(file, content);
            world.Storage.Set("level", 2);
        }

        using var next = Start();
        Assert.Equal(40, next.Storage.GetInt("level"));
    }

    [Fact]
    public void A_save_that_comes_from_elsewhere_meanwhile_is_put_aside_and_its_place_is_told()
    {
        using (var first = Start())
            first.Storage.Set("level", 1);
        using var world = Start();
        List<string> places = [];
        world.Storage.SetAside += places.Add;
        const string Synced = """{ "level": 40 }""";
        File.WriteAllText(Path.Combine(_folder, "save.json"), Synced);

        world.Storage.Set("level", 2);
        PlayASecond(world);

        Assert.Equal(Synced, File.ReadAllText(Assert.Single(places)));
    }

    [Fact]
    public void What_a_newer_version_wrote_costs_nothing_and_is_written_back()
    {
        const string Newer = """{ "extra": true, "ratio": 1.5, "far": 99999999999, "list": [1, { "a": "2026-01-05T10:00:00" }], "level": 40 }""";
        File.WriteAllText(Path.Combine(_folder, "save.json"), Newer);

        using (var world = Start())
        {
            Assert.Equal((40, 0, "", StorageDamage.None), (world.Storage.GetInt("level"), world.Storage.GetInt("far"), world.Storage.GetText("extra"), world.Storage.Damage));
            world.Storage.Set("level", 41);
        }

        Assert.Equal(Newer.Replace("40", "41").Replace(" ", ""), string.Concat(File.ReadLines(Path.Combine(_folder, "save.json")).Skip(1)).Replace(" ", ""));
    }

    [Fact]
    public void A_null_is_refused_and_one_in_an_older_file_costs_no_other_value()
    {
        File.WriteAllText(Path.Combine(_folder, "save.json"), """{ "override": null, "section": "kept" }""");

        using var world = Start();

        Assert.Equal(("kept", StorageDamage.None), (world.Storage.GetText("section"), world.Storage.Damage));
        Assert.Throws<ArgumentNullException>(() => world.Storage.Set("override", null!));
    }

    [Theory]
    [InlineData("Cache/sounds", "drawings")]
    [InlineData("Cache", null)]
    public void What_a_link_leads_to_and_a_strangers_folder_are_no_part_of_the_cache(string link, string? own)
    {
        var outside = Directory.CreateDirectory(Path.Combine(_folder, "outside", "sounds")).Parent!.FullName;
        if (own != null)
        {
            Directory.CreateDirectory(Path.Combine(_folder, "Cache", own));
            Directory.CreateDirectory(Path.Combine(_folder, "Cache", "photos"));
        }
        Directory.CreateSymbolicLink(Path.Combine(_folder, link), outside);

        Assert.Equal(own, new DataFolder(_folder).CacheFolders.Select(Path.GetFileName).SingleOrDefault());
    }

    /// <param name="number">By which Linux tells a full disk, and a player who has used up his share of it.</param>
    [Theory]
    [InlineData(28)]
    [InlineData(122)]
    public void The_cache_leaves_room_on_the_disk_and_is_given_back_to_a_save_that_finds_none(int number)
    {
        using var world = Start();
        var data = world.DataFolder;
        var folder = Path.Combine(data.Cache, CacheFolder.Sounds);
        new CacheFolder(folder, reserve: long.MaxValue).Write("too much", [], [1, 2, 3]);
        Assert.Empty(Directory.GetFiles(folder));
        new CacheFolder(folder, reserve: 0).Write("tune", [], "RIFF"u8);
        File.WriteAllText(Path.Combine(folder, "his own"), "");

        data.Interference = (_, _) =>
        {
            if (Directory.GetFiles(folder).Length > 1)
                throw new IOException("There is no room.", number);
        };
        world.Storage.Failed += static error => Assert.Fail(error.Message);

        world.Storage.Set("level", 40);
        PlayASecond(world);

        using var next = Start();
        Assert.Equal(40, next.Storage.GetInt("level"));
    }

    /// <param name="folder">As the game gets it.</param>
    /// <param name="link">What stands in the place of the save.</param>
    [Theory]
    [InlineData("home/data", "../../disk/kept.json")]
    [InlineData("home/data", "../../disk/not-yet-there.json")]
    [InlineData("home/data", "chain.json")]
    // From where this folder seems to be, the link would lead to nothing.
    [InlineData("linked", "../../disk/kept.json")]
    public void A_linked_save_is_written_where_it_lies(string folder, string link)
    {
        var disk = Directory.CreateDirectory(Path.Combine(_folder, "disk")).FullName;
        var data = Directory.CreateDirectory(Path.Combine(_folder, "home", "data")).FullName;
        Directory.CreateSymbolicLink(Path.Combine(_folder, "linked"), data);
        File.WriteAllText(Path.Combine(disk, "kept.json"), """{ "coins": 500 }""");
        File.CreateSymbolicLink(Path.Combine(data, "chain.json"), Path.Combine(disk, "kept.json"));
        File.CreateSymbolicLink(Path.Combine(data, "save.json"), link);
        File.CreateSymbolicLink(Path.Combine(data, "save.spare.json"), "../../disk/spare.json");

        using (var world = new World(new WorldOptions { Scripted = true, DataFolder = Path.Combine(_folder, folder) }))
            world.Storage.Set("level", 40);

        Assert.Equal(link, new FileInfo(Path.Combine(data, "save.json")).LinkTarget);
        var written = File.ReadAllText(Path.Combine(disk, link.Contains("not") ? "not-yet-there.json" : "kept.json"));
        Assert.Contains("\"level\": 40", written);
        Assert.Equal(!link.Contains("not"), written.Contains("500"));
        Assert.Equal(written, File.ReadAllText(Path.Combine(disk, "spare.json")));
        Assert.Empty(Directory.GetFiles(disk, "*.new"));
    }

    [Theory]
    [InlineData("save.json", "save.spare.json")]
    [InlineData("save.json")]
    public void A_save_on_a_disk_that_is_not_mounted_is_waited_for(params string[] links)
    {
        using (var world = Start())
            world.Storage.Set("level", 40);
        var (disk, away) = (Path.Combine(_folder, "disk"), Directory.CreateDirectory(Path.Combine(_folder, "away")).FullName);
        foreach (var link in links)
        {
            File.Move(Path.Combine(_folder, link), Path.Combine(away, link));
            File.CreateSymbolicLink(Path.Combine(_folder, link), Path.Combine(disk, link));
        }

        using (var world = Start())
        {
            Exception? told = null;
            world.Storage.Failed += error => told = error;
            world.Storage.Set("level", 41);
            PlayASecond(world);
            Assert.Equal((links.Length == 2, false), (told is UnreadFileException, Directory.Exists(disk)));
        }

        Directory.Move(away, disk);
        using var next = Start();
        Assert.Equal(40, next.Storage.GetInt("level"));
    }

    /// <summary>The error is that of Windows.</summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_file_that_another_program_holds_is_tried_again_beside_the_game(bool isReleased)
    {
        using (var world = Start())
            world.Storage.Set("level", 40);
        var isHeld = true;
        var failures = 0;
        using (var world = new World(new WorldOptions { DataFolder = _folder }))
        {
            world.DataFolder.Interference = (step, _) =>
            {
                if (step == DiskStep.Rename && isHeld)
                    throw new IOException("Another program has it open.", unchecked((int)0x80070020));
            };
            world.Storage.Failed += _ => failures++;
            world.Storage.Set("level", 41);
            world.Storage.Save();
            PlayASecond(world);
            Assert.Equal(0, failures);
            isHeld = !isReleased;
        }

        using var next = Start();
        Assert.Equal((isReleased ? 41 : 40, isReleased), (next.Storage.GetInt("level"), failures == 0));
    }

    private static void PlayASecond(World world)
    {
        for (var i = 0; i < 60; i++)
            world.Frame();
    }

    private static string Found(World world) => $"coins {world.Storage.GetInt("coins", -1)}, level {world.Storage.GetInt("level", -1)}";

    private void Suffer(string name, Fate fate)
    {
        var file = Path.Combine(_folder, name);
        var content = File.ReadAllText(file);
        switch (fate)
        {
            case Fate.Deleted: File.Delete(file); break;
            case Fate.Emptied: File.WriteAllText(file, ""); break;
            case Fate.CutShort: File.WriteAllText(file, content[..content.LastIndexOf('\n')]); break;
            case Fate.Changed: File.WriteAllText(file, content.Replace("500", "900")); break;
            case Fate.SectorZeroed: File.WriteAllText(file, content.Replace("\"level\": 40", new string('\0', 11))); break;
            // Root may read every file, but no one a folder.
            case Fate.Locked:
                File.Move(file, file + ".now");
                Directory.CreateDirectory(file);
                File.Move(file + ".now", Path.Combine(file, "inside"));
                break;
        }
    }

    private World Start() => new(new WorldOptions { Scripted = true, DataFolder = _folder });

    private sealed class LastWords : Component
    {
        protected override void OnQuit() => World.Storage.Set("last words", 1);
    }

    public enum Fate
    {
        Kept,
        Deleted,
        Emptied,
        CutShort,
        Changed,
        SectorZeroed,
        Locked,
    }
}
