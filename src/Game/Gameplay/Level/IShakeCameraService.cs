namespace Zorvel.Gameplay.Level;

/// <summary>Shakes the picture when something heavy happens.</summary>
public interface IShakeCameraService
{
    void PlayerDeathShake();
}
