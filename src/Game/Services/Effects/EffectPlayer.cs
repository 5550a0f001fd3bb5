using Zorvel.Framework.Pools;

namespace Zorvel.Services.Effects;

/// <summary>One instance of an effect, on the root of its template. When it has played it returns to its pool.</summary>
public sealed class EffectPlayer : Component, IPoolable<EffectPlayer>, ILateUpdate
{
    private const float InterfaceDelay = 1;

    private SceneObjectPool<EffectPlayer>? _pool;

    /// <summary>The real time from which it goes back when it has played; none while it does not go by itself.</summary>
    private double? _leavesFrom;

    /// <summary>The first one plays and stops together with all below it.</summary>
    public IReadOnlyList<ParticleSystem> ParticleSystems { get; init; } = [];

    private ParticleSystem? Main => ParticleSystems.Count > 0 ? ParticleSystems[0] : null;

    private bool IsPlaying
    {
        get
        {
            for (var i = 0; i < ParticleSystems.Count; i++)
            {
                if (ParticleSystems[i].IsPlaying)
                    return true;
            }
            return false;
        }
    }

    /// <summary>Plays it once and forgets it; in the interface it stays for a second at least.</summary>
    public void Play(bool isUIParticle = false)
    {
        Main?.Play();
        _leavesFrom = World.Clock.RealTime + (isUIParticle ? InterfaceDelay : 0);
    }

    /// <summary>Colours what glows in it.</summary>
    public void Tint(Color color)
    {
        foreach (var light in ParticleSystems.Where(static particles => particles.Material is { Additive: true }))
            light.Color = color;
    }

    /// <summary>Plays it for somebody who gives it back himself.</summary>
    public void PlayWithoutRelease() => Main?.Play();

    /// <summary>Takes everything away that still flies.</summary>
    public void StopPlay()
    {
        Main?.Stop();
        Main?.Clear();
    }

    /// <summary>Lets what still flies finish.</summary>
    public void StopEmit() => Main?.Stop();

    public void SetPool(SceneObjectPool<EffectPlayer> pool) => _pool = pool;

    /// <summary>Ends it and gives it back.</summary>
    public void OnRelease()
    {
        _leavesFrom = null;
        StopPlay();
        _pool?.Release(this);
    }

    public void LateUpdate()
    {
        if (_leavesFrom is not { } time || World.Clock.RealTime < time || IsPlaying)
            return;
        OnRelease();
    }

    /// <summary>One that is switched off with what it hangs on has played too.</summary>
    protected override void OnDisable()
    {
        if (_leavesFrom != null && Exists(this))
            ReleaseSoon().Forget();
    }

    private async Task ReleaseSoon()
    {
        await World.Waits.NextFrame(DestroyToken);
        LateUpdate();
    }
}
