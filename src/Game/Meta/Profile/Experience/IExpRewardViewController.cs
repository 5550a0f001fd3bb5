using System.Numerics;

namespace Zorvel.Meta.Profile;

/// <summary>Lets gained experience rise as a number, above all panels.</summary>
public interface IExpRewardViewController
{
    /// <param name="isLocal">The point is counted from the middle of the screen, else it lies in the world.</param>
    Task Show(Vector2 pos, int expCount, bool isLocal);
}
