namespace Zorvel.Gameplay.Abilities.Buffs;

/// <summary>Lets the player take one of some cards.</summary>
public interface IBuffChoice
{
    /// <summary>Ends when he has taken one.</summary>
    /// <param name="cards">At least one, all of one weapon kind.</param>
    Task Show(IReadOnlyList<BuffInstance> cards);
}
