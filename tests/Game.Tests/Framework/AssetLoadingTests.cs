/*
 * Checks the reference counting of the asset loader: loads and releases are counted per
 * AssetReference object, and the asset goes when the count runs out. Loads finish as frames of the
 * World pass, so the helpers Load and Finish run frames until a task is done. Tests that need a
 * slow or failing load set Remote before they start it.
 */
using Zorvel.Framework.Loading;
using Zorvel.Tests.Framework.Panels;

namespace Zorvel.Tests.Framework;

public class AssetLoadingTests : IDisposable
{
    private readonly World _world = new(new WorldOptions { Scripted = true, Content = typeof(TestPanels).Assembly });
    private readonly AddressableLoadService _service;

    public AssetLoadingTests() => _service = new AddressableLoadService(_world);

    public void Dispose() => _world.Dispose();

    [Fact]
    public void The_last_release_of_a_reference_unloads_it()
    {
        var reference = AssetReference.To(TestPanels.MailPanel);
        var container = Load(reference);
        Assert.Same(container, Load(reference));

        _service.Release(reference);
        Assert.NotNull(container.Asset);
        // Two loads need two releases: the first left the asset in place, this one unloads it. The
        // third shows that a surplus release does no harm.
        _service.Release(reference);
        _service.Release(reference);

        Assert.Null(container.Asset);
        Assert.Equal(0, _world.Assets.Count);
        Assert.NotSame(container, Load(reference));
    }

    [Fact]
    public void References_to_one_asset_are_counted_apart()
    {
        // Both references point to the same panel but are separate objects, so releasing one must
        // not use up the count of the other.
        var one = AssetReference.To(TestPanels.MailPanel);
        var other = AssetReference.To(TestPanels.MailPanel);
        var container = Load(one);
        Load(other);

        _service.Release(other);

        Assert.NotNull(container.Asset);
    }

    [Fact]
    public void A_failed_load_is_tried_again_by_the_next_one()
    {
        _world.Assets.Remote = new RemoteAssets();
        _world.Network.IsOn = false;
        var reference = AssetReference.To(TestPanels.MailPanel);
        var failed = _service.Load(reference);
        Finish(failed);
        Assert.True(failed.IsFaulted);

        _world.Network.IsOn = true;

        Assert.NotNull(Load(reference).Asset);
    }

    [Fact]
    public void An_asset_that_was_released_while_it_came_does_not_stay()
    {
        _world.Assets.Remote = new RemoteAssets();
        var reference = AssetReference.To(TestPanels.MailPanel);
        var loading = _service.Load(reference);
        // The release comes before any frame has run, while the load is still under way, so the
        // loader has to drop the asset once it arrives.
        _service.Release(reference);

        Finish(loading);
        _world.Frame();

        Assert.Equal(0, _world.Assets.Count);
    }

    private AssetContainer<Template> Load(AssetReference<Template> reference)
    {
        var loading = _service.Load(reference);
        Finish(loading);
        return loading.Result;
    }

    private void Finish(Task task)
    {
        // The limit of 1000 frames ends the loop for a task that does not complete.
        for (var frames = 0; !task.IsCompleted && frames < 1000; frames++)
            _world.Frame();
    }
}
