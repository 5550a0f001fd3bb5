namespace Zorvel.Gameplay.Weapons;

/// <summary>Repeats an attack after a number of short steps of game time, whatever the length of a frame.</summary>
public sealed class InvokeActionByFrame(Action attackLogic, int framesRequired)
{
    private const float AverageFrameTime = 0.016f;

    private float _currentFrameTime;
    private int _frameCount;

    /// <summary>Call it every frame with the frame's game time.</summary>
    public void Update(float delta)
    {
        _currentFrameTime += delta;
        while (_currentFrameTime >= AverageFrameTime)
        {
            _currentFrameTime -= AverageFrameTime;
            if (++_frameCount < framesRequired)
                continue;
            _frameCount = 0;
            attackLogic();
        }
    }
}
