using Zorvel.Data;

namespace Zorvel.Gameplay.Combat;

/// <summary>A part that can be shot off by itself, such as a shield.</summary>
public sealed class LinkedHealthableItem : Healthable
{
    /// <summary>What its loss sets off.</summary>
    public List<Action> OnDeathEvent { get; init; } = [];

    protected override void DiedAction(DamageData lastDamageData)
    {
        base.DiedAction(lastDamageData);
        foreach (var action in OnDeathEvent)
            action();
    }
}
