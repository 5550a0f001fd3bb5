namespace Engine.Tests.Assets;

public class AssetTests : IDisposable
{
    private readonly World _world = new(new WorldOptions { Scripted = true, Content = typeof(Exhibits).Assembly });

    public void Dispose() => _world.Dispose();

    [Fact]
    public void A_template_brings_the_sounds_of_what_it_copies_and_takes_them_away_with_its_last_user()
    {
        var reference = AssetReference.To(Exhibits.Gun);
        var first = _world.Assets.Load<Template>(reference.RuntimeKey);
        var second = _world.Assets.Load<Template>("Exhibits/Gun");
        Play(until: second);

        Assert.Same(first.Result, second.Result);
        Assert.True(_world.Assets.Load<Template>("Exhibits/Gun").IsCompleted);
        var bullet = _world.Scenes.Spawn(first.Result).Get<Exhibits.Shooter>()!.Bullet;
        Assert.Equal("Bullet", _world.Scenes.Spawn(bullet).Name);
        Assert.True(_world.Audio["Tap"].IsLoaded);

        for (var i = 0; i < 3; i++)
        {
            Assert.True(_world.Audio["Tap"].IsLoaded);
            _world.Assets.Release<Template>("Exhibits/Gun");
        }
        Assert.False(_world.Audio["Tap"].IsLoaded);
        Assert.Equal(0, _world.Assets.Count);
    }

    [Fact]
    public void A_template_is_not_built_before_its_groundwork_is_done()
    {
        var loading = _world.Assets.Load<Template>("Exhibits/Statue/hero");
        Play(until: loading);

        Assert.Equal("hero", _world.Scenes.Spawn(loading.Result).Name);
    }

    [Fact]
    public void What_nobody_waits_for_any_more_is_given_back_when_it_comes()
    {
        var loading = _world.Assets.Load<Template>("Exhibits/Gun");
        _world.Assets.Release<Template>("Exhibits/Gun");
        Play(until: loading);
        _world.Frame();

        Assert.False(_world.Audio["Tap"].IsLoaded);
    }

    [Fact]
    public void What_lacks_a_sound_can_be_seen_all_the_same()
    {
        var lines = new List<string>();
        _world.Log.Written += line => lines.Add(line.Text);
        var loading = _world.Assets.Load<Template>("Exhibits/Mute");
        Play(until: loading);

        Assert.Equal("Mute", _world.Scenes.Spawn(loading.Result).Name);
        Assert.Contains("Nothing", Assert.Single(lines));
    }

    [Fact]
    public void A_failure_reaches_all_who_wait_and_leaves_nothing_behind()
    {
        const string address = "Exhibits/Gone";
        var tries = Enumerable.Range(0, 3).Select(_ => _world.Assets.Load<Template>(address)).ToList();
        Play(until: tries[2]);

        Assert.All(tries, attempt => Assert.True(attempt.IsFaulted));
        tries.ForEach(_ => _world.Assets.Release<Template>(address));
        Assert.Equal(0, _world.Assets.Count);
    }

    [Fact]
    public void Who_gives_up_after_a_failure_takes_nothing_from_those_who_tried_again()
    {
        _world.Assets.Remote = new RemoteAssets();
        _world.Network.IsOn = false;
        Play(until: _world.Assets.Load<Template>("Exhibits/Bullet"));
        _world.Network.IsOn = true;
        var again = _world.Assets.Load<Template>("Exhibits/Bullet");
        Play(until: again);

        _world.Assets.Release<Template>("Exhibits/Bullet");
        Assert.Same(again.Result, _world.Assets.Get<Template>("Exhibits/Bullet"));
        _world.Assets.Release<Template>("Exhibits/Bullet");

        Assert.Equal(0, _world.Assets.Count);
    }

    [Fact]
    public void What_lies_on_a_server_takes_its_time_once_and_needs_a_connection()
    {
        _world.Assets.Remote = new RemoteAssets { Seconds = 1, Bytes = 500, IsRemote = address => address.EndsWith("Gun") };
        _world.Network.IsOn = false;
        var failed = _world.Assets.Load<Template>("Exhibits/Gun");
        Play(until: failed);
        Assert.IsType<IOException>(failed.Exception!.InnerException);
        Assert.Equal((500, 0), (Size("Exhibits/Gun"), Size("Exhibits/Bullet")));

        _world.Network.IsOn = true;
        var loaded = _world.Assets.Load<Template>("Exhibits/Gun");
        Assert.InRange(Play(until: loaded), 60, 70);
        _world.Assets.Release<Template>("Exhibits/Gun");

        Assert.Equal(0, Size("Exhibits/Gun"));
        Assert.InRange(Play(until: _world.Assets.Load<Template>("Exhibits/Gun")), 0, 10);
    }

    [Fact]
    public void A_scene_is_found_by_name_and_gives_back_what_it_held()
    {
        var loading = _world.Scenes.Load("Hall");
        Play(until: loading);
        Assert.Equal(["Gun", "Door"], loading.Result.Roots.Select(root => root.Name));
        Assert.True(_world.Audio["Tap"].IsLoaded);

        Play(until: _world.Scenes.Unload(loading.Result));

        Assert.False(_world.Audio["Tap"].IsLoaded);
    }

    private long Size(string address) => _world.Assets.GetDownloadSize(address).Result;

    private int Play(Task until)
    {
        var frames = 0;
        for (; !until.IsCompleted && frames < 1000; frames++)
            _world.Frame();
        return frames;
    }
}
