using Zorvel.Data;
using Zorvel.Framework.States;

namespace Zorvel.Services.Audio;

/// <summary>
/// An endless sound that swells with each hit and dies away after the last one. Hits that follow each other closely
/// keep it at its full volume.
/// </summary>
public abstract class HitLoop : IUpdatableState
{
    private const float FadeInDuration = 0.1f;
    private const float FadeOutDuration = 0.2f;
    private const float Peak = 1;

    private readonly float _attackTime;
    private readonly World _world;
    private readonly IUpdateRunnerService _updateRunner;
    private readonly ISoundController _loop;
    private float _from;
    private float _time;
    private bool _isSounding;

    /// <param name="attackTime">Seconds for which a hit keeps it loud.</param>
    private protected HitLoop(
        World world, IAudioServiceUtility audioService, IUpdateRunnerService updateRunner, WeaponSoundType sound, float attackTime = 0.25f)
    {
        (_world, _updateRunner, _attackTime) = (world, updateRunner, attackTime);
        _loop = audioService.RentLoopSoundController(sound);
    }

    public void Update()
    {
        _time += _world.Clock.Delta;
        _loop.Volume = VolumeAt(_time);
        if (_time < FadeInDuration + _attackTime + FadeOutDuration)
            return;
        _isSounding = false;
        _updateRunner.UnSubscribe(this);
    }

    private protected void Hit()
    {
        (_from, _time) = (_loop.Volume, 0);
        if (_isSounding)
            return;
        _isSounding = true;
        _updateRunner.Subscribe(this);
    }

    private float VolumeAt(float time)
    {
        if (time < FadeInDuration)
            return float.Lerp(_from, Peak, time / FadeInDuration);
        var left = FadeInDuration + _attackTime + FadeOutDuration - time;
        return Peak * Math.Clamp(left / FadeOutDuration, 0, 1);
    }
}
