using Zorvel.Data;

namespace Zorvel.Ui.Roulette;

/// <summary>Shows the player the weapons of a new kit.</summary>
public interface IWeaponRoulette
{
    /// <summary>Ends when the player has confirmed them.</summary>
    Task Show(IReadOnlyList<WeaponConfig> kit);
}
