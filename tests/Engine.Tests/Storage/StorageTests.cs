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
        for (var i = 0; i < 60; i++)
            world.Frame();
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

    [Fact]
    public void A_broken_file_is_kept_and_the_game_starts()
    {
        File.WriteAllText(Path.Combine(_folder, "save.json"), "{ \"section\": \"hal");

        using (var world = Start())
            world.Storage.Set("section", "new");

        using var next = Start();
        Assert.Equal("new", next.Storage.GetText("section"));
        Assert.Single(Directory.GetFiles(_folder, "*.broken"));
    }

    [Fact]
    public void A_file_that_was_taken_away_comes_back_from_the_spare()
    {
        using (var world = Start())
            world.Storage.Set("level", 40);
        File.Delete(Path.Combine(_folder, "save.json"));

        using (var next = Start())
            Assert.Equal((40, StorageDamage.WentBack), (next.Storage.GetInt("level"), next.Storage.Damage));

        Assert.True(File.Exists(Path.Combine(_folder, "save.json")));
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

    private World Start() => new(new WorldOptions { Scripted = true, DataFolder = _folder });

    private sealed class LastWords : Component
    {
        protected override void OnQuit() => World.Storage.Set("last words", 1);
    }
}
