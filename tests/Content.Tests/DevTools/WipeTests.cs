/*
 * Checks what the delete buttons of the debug Build page remove and what they must spare. The
 * constructor lays out a temporary data folder with foreign files and links that lead out of it.
 * Delete then plays a session in that folder, clicks one button and runs the program to its end.
 * The tests read the saved files afterwards, and some start a second game on the same folder to
 * see which player and level it finds.
 */
using Newtonsoft.Json.Linq;
using Zorvel.Config.Overrides;
using Zorvel.Content.Tests.Startup;
using Zorvel.Desktop;
using Zorvel.Desktop.Server;
using Zorvel.DevTools;
using Zorvel.Progress;
using Zorvel.Progress.Server;
using Zorvel.Services;

namespace Zorvel.Content.Tests.DevTools;

public sealed class WipeTests : IDisposable
{
    /// <summary>
    /// Files that must outlive each wipe, whichever button is clicked; Delete checks them all after
    /// the program ends.
    /// </summary>
    private static readonly string[] Strangers = ["data/letter.txt", "data/photos/me.png", "data/Cache/browser/page", "outside/precious"];

    private readonly string _root = Directory.CreateTempSubdirectory("wipe-").FullName;

    public WipeTests()
    {
        foreach (var file in Strangers.Append("data/Cache/drawings/hero").Select(PathOf))
        {
            Directory.CreateDirectory(Path.GetDirectoryName(file)!);
            File.WriteAllText(file, "");
        }
        // A deletion that followed these links instead of removing them would take
        // outside/precious with it, which Strangers would reveal.
        Directory.CreateSymbolicLink(PathOf("data/Cache/drawings/link"), PathOf("outside"));
        Directory.CreateSymbolicLink(PathOf("data/Cache/sounds"), PathOf("outside"));
    }

    public void Dispose() => Directory.Delete(_root, recursive: true);

    [Fact]
    public void After_a_wipe_a_new_player_finds_only_the_overrides()
    {
        var player = Delete("Everything");

        var kept = JObject.Parse(File.ReadAllText(PathOf("data/save.json")));
        Assert.All(kept.Properties(), static entry => Assert.StartsWith("cfg_", entry.Name));
        Assert.Equal(PrefsList.False, (string?)kept[PrefsKey.FUEL_ENABLED]);
        Assert.Empty(Accounts);
        Assert.DoesNotContain(DeviceIdService.Key, File.ReadAllText(PathOf("data/save.spare.json")));
        using var next = Start();
        Assert.Equal(1, next.Get<GeneralProgressService>().LevelShowNumber);
        Assert.NotEqual(player, next.Get<AccountTools>().PlayerId!);
    }

    [Fact]
    public void Without_the_cache_he_is_the_same_player()
    {
        var player = Delete("Cache");

        Assert.True(File.Exists(PathOf("data/save.spare.json")));
        using var next = Start();
        Assert.Equal((5, player), (next.Get<GeneralProgressService>().LevelShowNumber, next.Get<AccountTools>().PlayerId));
    }

    /// <summary>
    /// Deleting the progress leaves one account with no objects, deleting the account leaves none.
    /// Assert.All passes on an empty list, so the count has to be checked separately.
    /// </summary>
    [Theory]
    [InlineData("Cloud progress", 1)]
    [InlineData("Account", 0)]
    public void What_is_deleted_from_the_server_stays_on_this_machine(string what, int accounts)
    {
        Delete(what);

        Assert.Equal(accounts, Accounts.Count());
        Assert.All(Accounts, static account => Assert.Empty(account["Objects"]!));
        using var next = Start();
        Assert.Equal(5, next.Get<GeneralProgressService>().LevelShowNumber);
    }

    /// <summary>
    /// Reads the file anew at each use, so it shows the server as it is now. The property's name is
    /// also the JSON key, so renaming one means renaming the other.
    /// </summary>
    private JToken Accounts => JObject.Parse(File.ReadAllText(PathOf($"data/{LocalServer.FileName}")))[nameof(Accounts)]!;

    /// <returns>Who the player was.</returns>
    private string Delete(string what)
    {
        using var tester = new Tester(static world => world.Storage.Set(PrefsKey.FUEL_ENABLED, PrefsList.False), usual => usual with { DataFolder = PathOf("data") });
        var player = tester.Get<AccountTools>().PlayerId!;
        tester.Work(DebugPageType.Build, "Send", "Progress to cloud");
        tester.Game.Play(1);
        // Proves that there was one account with something in it; otherwise an empty server after
        // the wipe would prove nothing.
        Assert.NotEmpty(Assert.Single(Accounts)["Objects"]!);
        // Placed before the click, so that the wipe must also hold against progress saved while
        // the program quits.
        tester.World.Scenes.Put(new Node { new LastSave(tester.Get<IBattleProgress>()) });
        Tester.Below(tester.Open(DebugPageType.Build)).First(node => node.Name == what).Need<Button>().Click();
        for (var frames = 0; !tester.World.IsOver; frames++)
        {
            Assert.True(frames < 600, "The program does not end.");
            tester.World.Frame();
        }

        Assert.Empty(tester.Errors);
        Assert.All(Strangers, file => Assert.True(File.Exists(PathOf(file))));
        // The drawings must be gone for Cache and Everything, and must still be there for the two
        // server deletions.
        Assert.Equal(what is "Cache" or "Everything", !Directory.Exists(PathOf("data/Cache/drawings")));
        return player;
    }

    private StartedGame Start() => new(new LaunchOptions { DataFolder = PathOf("data") });

    private string PathOf(string name) => Path.Combine(_root, name);

    private sealed class LastSave(IBattleProgress progress) : Component
    {
        protected override void OnQuit() => progress.SaveData(true);
    }
}
