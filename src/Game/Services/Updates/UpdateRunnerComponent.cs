/*
 * Sorts subscribers by interface into a frame list and a physics list, which Update and
 * FixedUpdate then call. Each object enters one list at most, and one that fits neither is only
 * logged as an error.
 */
using Zorvel.Framework.Logging;
using Zorvel.Framework.States;

namespace Zorvel.Services.Updates;

/// <summary>Calls its subscribers in the order in which they came.</summary>
public sealed class UpdateRunnerComponent : Component, IUpdate, IFixedUpdate
{
    private readonly Subscribers<IUpdatableState> _frame = new(static subscriber => subscriber.Update());
    private readonly Subscribers<IFixedUpdatableState> _step = new(static subscriber => subscriber.FixedUpdate());

    public void Subscribe(object subscriber)
    {
        // The physics test comes first, so an object with both interfaces never gets frame calls
        // from here.
        if (subscriber is IFixedUpdatableState stepped)
            _step.Add(stepped);
        else if (subscriber is IUpdatableState framed)
            _frame.Add(framed);
        else
            Log.Engine.Error("Cant add {0}", subscriber);
    }

    public void UnSubscribe(object subscriber)
    {
        // Must test in the same order as Subscribe, or an object with both interfaces would be
        // sought in the wrong list and stay subscribed.
        if (subscriber is IFixedUpdatableState stepped)
            _step.Remove(stepped);
        else if (subscriber is IUpdatableState framed)
            _frame.Remove(framed);
        else
            Log.Engine.Error("Cant remove {0}", subscriber);
    }

    public void Update() => _frame.Call();

    public void FixedUpdate() => _step.Call();
}
