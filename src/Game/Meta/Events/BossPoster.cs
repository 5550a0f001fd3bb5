using Zorvel.Data;

namespace Zorvel.Meta.Events;

/// <summary>Shows a boss before his world. His pictures are loaded when they are first wanted, and go with it.</summary>
public sealed class BossPoster : UiComponent
{
    private const float FadeSeconds = 0.2f;

    private BossConfig? _boss;
    private BossConfig? _away;
    private Node? _picture;

    /// <summary>Holds the picture.</summary>
    public required Node Frame { get; init; }

    /// <summary>Comes into view with the picture.</summary>
    public required CanvasGroup Group { get; init; }

    /// <returns>Whether he has newly come up; his icon is then loaded too.</returns>
    public async Task<bool> Show(BossConfig boss)
    {
        if (boss == _boss)
            return _picture != null;
        Clear();
        _boss = boss;
        try
        {
            await Task.WhenAll(boss.PosterContainer.Load(), boss.BossIconContainer.Load());
        }
        catch when (boss == _boss)
        {
            Clear();
            throw;
        }
        if (boss != _boss || _picture != null)
            return false;
        _picture = World.Scenes.Spawn(boss.PosterContainer.Get(), Frame);
        _ = Group.TweenAlpha(1, FadeSeconds).InRealTime();
        return true;
    }

    /// <summary>He comes back with the home screen.</summary>
    protected override void OnEnable()
    {
        if (_away is { } boss)
            Show(boss).Forget();
    }

    /// <summary>A battle needs the memory.</summary>
    protected override void OnDisable()
    {
        _away = _boss;
        Clear();
    }

    protected override void OnDestroy() => Clear();

    private void Clear()
    {
        Group.Alpha = 0;
        _picture?.Destroy();
        _boss?.PosterContainer.CleanUp();
        _boss?.BossIconContainer.CleanUp();
        (_boss, _picture) = (null, null);
    }
}
