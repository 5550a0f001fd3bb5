using Zorvel.Content.Tests.Modes;
using Zorvel.Desktop;
using Zorvel.Desktop.Server;
using Zorvel.Progress;
using Zorvel.Progress.Server;

namespace Zorvel.Content.Tests.Online;

/// <summary>A machine with a save of its own, on which the game is started again and again.</summary>
internal sealed class Device(LocalServer? server, Uri? address = null) : IDisposable
{
    public const string AppKey = "zorvelx";

    private PlayedGame? _game;

    public string Folder { get; } = Directory.CreateTempSubdirectory("device-").FullName;

    /// <summary>Where the player's identity is kept a second time, if anywhere.</summary>
    public string UserFolder { get; set; } = "";

    /// <summary>The code of the games account that is signed in here.</summary>
    public string GamesAccount { get; set; } = "";

    /// <summary>Of a server that takes the stand-in's place from the next start on.</summary>
    public Uri? Address { get; set; } = address;

    public PlayedGame Game => _game!;

    public List<string> Log { get; } = [];

    public string? UserId => Game.Get<ISessionService>().Session?.UserId;

    public int Level
    {
        get => Game.Get<IBattleProgress>().Model.LevelShowNumber;
        set => Change<IBattleProgress>(battle => battle.Model.LevelShowNumber = value);
    }

    /// <summary>Ends the running game and plays a new one until its saved state and its mail are there.</summary>
    public Device Start(Action<World>? prepare = null)
    {
        _game?.Dispose();
        _game = new PlayedGame(
            world =>
            {
                world.Container.Resolve<LocalGamesAccount>().Code = GamesAccount;
                world.Log.Written += line => Log.Add(line.Text);
                prepare?.Invoke(world);
            },
            launch: usual => usual with { DataFolder = Folder, UserFolder = UserFolder, StandIn = server, Server = Address, Build = Framework.Builds.BuildEnvironment.Development });
        Game.PlayUntil("Letters initialized", 30);
        return this;
    }

    /// <summary>Ends the game and writes this over its saves; without a text they are deleted.</summary>
    public Device LoseSave(string? rubbish = null)
    {
        _game?.Dispose();
        _game = null;
        foreach (var save in Directory.GetFiles(Folder, "save*"))
        {
            if (rubbish == null)
                File.Delete(save);
            else
                File.WriteAllText(save, rubbish);
        }
        return this;
    }

    public void Change<T>(Action<T> change) where T : class, IPersistent
    {
        change(Game.Get<T>());
        Game.Get<T>().SaveData(true);
    }

    /// <summary>Wins the level of a first start, and plays on to the home screen.</summary>
    public void WinFirstLevel()
    {
        if (!Game.Events.Exists(static line => line.EndsWith("enters ZorvelGameLoopState")))
            Game.PlayUntil("enters ZorvelGameLoopState");
        Game.WinLevel();
        Game.GoHome();
    }

    public Device Upload() => Do<ICloudSaveService>(cloud => cloud.SaveProgress());

    public Device Do<T>(Func<T, Task> call) where T : class
    {
        var task = call(Game.Get<T>());
        for (var frames = 0; !task.IsCompleted && frames < 2000; frames++)
            Game.World.Frame();
        Assert.True(task.IsCompletedSuccessfully, task.Exception?.ToString());
        return this;
    }

    public void Dispose()
    {
        _game?.Dispose();
        Directory.Delete(Folder, recursive: true);
    }
}
