/*
 * Checks the update runner in a world whose frames are advanced by hand. Subscribers write to one
 * shared list, whose order shows who acted and when.
 */
using Zorvel.Framework.States;
using Zorvel.Services;

namespace Zorvel.Tests.Services;

public sealed class UpdateRunnerTests
{
    [Fact]
    public void Subscribers_act_in_their_order_and_nobody_is_passed_over_when_one_leaves()
    {
        using var world = new World();
        var runner = new UpdateRunnerService(world);
        runner.Initialize();
        var calls = new List<string>();
        var leaving = new Framed(() => calls.Add("leaving"));
        // Leaves in the middle of its own update, so the subscribers change during the pass;
        // "staying" must still act in that same frame.
        leaving.Act += () => runner.UnSubscribe(leaving);
        runner.Subscribe(leaving);
        runner.Subscribe(new Framed(() => calls.Add("staying")));
        runner.Subscribe(new Stepped(() => calls.Add("step")));

        world.Frame();
        world.Frame();
        Assert.Equal(["leaving", "staying", "step", "staying"], calls);
    }

    private sealed class Framed(Action act) : IUpdatableState
    {
        public Action Act { get; set; } = act;

        public void Update() => Act();
    }

    private sealed class Stepped(Action act) : IUpdatableState, IFixedUpdatableState
    {
        public void FixedUpdate() => act();

        /// <summary>
        /// Having both interfaces, it must be driven by FixedUpdate alone.
        /// </summary>
        public void Update() => throw new InvalidOperationException("It acts at steps.");
    }
}
