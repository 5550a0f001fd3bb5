using Zorvel.Framework.Ui;
using Zorvel.Services.Audio;

namespace Zorvel.Ui.Rewards;

/// <summary>The chest of the reward window: it drops in, opens, and shrinks away when its rewards are taken.</summary>
public sealed class RewardPanelChest : UiComponent
{
    public const string OpenClip = "open";
    public const string IdleClip = "idle";

    private const float CloseSeconds = 0.1f;

    [Inject] private readonly IAudioService _audioService = null!;

    private ClipPlayer? _chest;

    /// <summary>One looking like each kind of chest.</summary>
    public required IReadOnlyDictionary<ChestType, ClipPlayer> Skins { get; init; }

    public required CanvasGroup ChestCanvasGroup { get; init; }

    /// <summary>Where things come out.</summary>
    public required Node Mouth { get; init; }

    /// <summary>What flies up and rains down when it opens.</summary>
    public IReadOnlyList<ParticleSystem> Fireworks { get; init; } = [];

    public void SetChestSkin(ChestType chestType)
    {
        foreach (var (type, skin) in Skins)
            skin.Node.SetActive(type == chestType);
        _chest = Skins[chestType];
    }

    /// <summary>Ends when it stands open.</summary>
    public async Task PlayOpenChestAnimation()
    {
        if (_chest is not { } chest)
            return;
        Node.KillTweens();
        World.Tweens.Kill(ChestCanvasGroup);
        ChestCanvasGroup.Alpha = 1;
        Node.Scaled(1);
        chest.Play(OpenClip);
        _audioService.PlaySound(UISoundType.ChestOpen);
        await World.Waits.While(() => chest.IsPlaying, DestroyToken);
        if (ChestCanvasGroup.Alpha == 1)
            chest.Play(IdleClip);
    }

    /// <summary>Called by the clip at the moment when the lid jumps open.</summary>
    public void Burst()
    {
        foreach (var firework in Fireworks)
            firework.Play();
    }

    public void PlayCloseChestAnimation()
    {
        Node.TweenScale(0.3f, CloseSeconds).Ease(Ease.InSine).InRealTime();
        ChestCanvasGroup.TweenAlpha(0, CloseSeconds).Ease(Ease.InSine).InRealTime().LinkedTo(Node);
    }
}

/// <summary>The chests out of which rewards come.</summary>
public enum ChestType
{
    Common = 1,
    Rare = 2,
    Epic = 3,
}
