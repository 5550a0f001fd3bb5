namespace Zorvel.Framework.Pauses;

/// <summary>Stops the game while at least one window holds it, and sets its speed. Windows hold it through a <see cref="GamePause"/>.</summary>
public sealed class TimeScaleService
{
    private readonly Clock _clock;
    private int _pauses;
    private float _currentTimeScale = 1;

    private TimeScaleService(World world) => _clock = world.Clock;

    public static bool IsGamePaused => Instance._clock.Scale == 0;

    public static float GetCurrentSpeed => Instance._clock.Scale;

    private static TimeScaleService Instance => World.Current.Shared(static world => new TimeScaleService(world));

    public static void PauseGame() => Instance.Pause();

    /// <summary>Releases one pause; the last one lets the game run on at its speed.</summary>
    public static void PlayGame() => Instance.Play();

    /// <summary>A game that is held stays still, and runs on at this speed.</summary>
    public static void ChangeGameSped(float speed) => Instance.Change(speed);

    private void Change(float speed)
    {
        _currentTimeScale = speed;
        if (_pauses == 0)
            _clock.Scale = speed;
    }

    private void Pause()
    {
        _pauses++;
        if (_clock.Scale == 0)
            return;
        _currentTimeScale = _clock.Scale;
        _clock.Scale = 0;
    }

    private void Play()
    {
        _pauses = Math.Max(0, _pauses - 1);
        if (_pauses == 0)
            _clock.Scale = _currentTimeScale;
    }
}
